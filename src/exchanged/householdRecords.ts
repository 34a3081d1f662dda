/*
 * Declares a host's details and a customer's place in a household. IsMember and IsHost are
 * separate flags, and the shape rules out no pairing of them.
 */
import { boolean, longInteger, phoneNumber, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const HouseholdHostDetailsRec = record('HouseholdHostDetailsRec', {
  CustomerId: longInteger(),
  ExternalId: text(),
  CardNumber: text(),
  Phone: phoneNumber(),
  FirstName: text(),
  LastName: text(),
});

export const HouseholdDtoRec = record('HouseholdDtoRec', {
  IsMember: boolean(),
  IsHost: boolean(),
  HouseholdHostId: text(),
  HouseholdHostCardNo: text(),
});
