/*
 * Declares a household together with the list of its members. Two of a member's fields are given
 * second names through `named`, Cid and Status, which do not follow when the property is renamed.
 */
import { boolean, dateTime, list, named, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// A customer's household as the customer service shows it to the back office.

export const HouseholdMembers_Strc_Screen_CSRec = record('HouseholdMembers_Strc_Screen_CSRec', {
  CustomerGuid: named('Cid', text()),
  CustomerName: text(),
  CustomerPhoneNumber: text(),
  HouseholdStatus: named('Status', text()),
  RequestTime: dateTime(),
  AcceptanceTime: dateTime(),
});

/**
 * Needs the member record above it, which is read as this line runs.
 */
export const HouseholdDto_Screen_CSRec = record('HouseholdDto_Screen_CSRec', {
  IsMember: boolean(),
  IsHost: boolean(),
  HouseholdHostId: text(),
  HouseholdHostCardNo: text(),
  HouseholdMembers_Strc: list(HouseholdMembers_Strc_Screen_CSRec),
  ActivationDateTime: dateTime(),
  DeactivationDateTime: dateTime(),
});
