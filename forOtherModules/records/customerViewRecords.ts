/*
 * Declares flat views of a customer and of a household, with identifiers and the wallet balance as
 * text. The customer view serves both reading and changing, since its values stand beside flags
 * for the change. Further properties and household members come as lists of their own item types.
 */
import { boolean, date, dateTime, list, named, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

// How the customer service shows a customer to the back office.

export const CustomerPropertyItemRec = record('CustomerPropertyItemRec', {
  Name: text(),
  Value: text(),
  ReadOnly: boolean(),
  Required: boolean(),
  ValidationRegex: text(),
});

/**
 * UpdateProperties covers the whole CustomerProperties list, with no flag for a single item.
 * CustomerId and WalletId have no flag at all.
 */
export const CustomerPropertyRec = record('CustomerPropertyRec', {
  CustomerId: text(),
  FirstName: text(),
  LastName: text(),
  PhoneNumber: text(),
  Email: text(),
  DateOfBirth: date(),
  Status: text(),
  WalletId: text(),
  WalletBalance: text(),
  // Which of the fields above are to be changed.
  UpdateFirstName: boolean(),
  UpdateLastName: boolean(),
  UpdatePhoneNumber: boolean(),
  UpdateEmail: boolean(),
  UpdateDateOfBirth: boolean(),
  UpdateStatus: boolean(),
  UpdateWalletBalance: boolean(),
  UpdateProperties: boolean(),
  CustomerProperties: list(CustomerPropertyItemRec),
});

/**
 * Code uses the properties CustomerGuid and HouseholdStatus, while named gives these fields the
 * names Cid and Status.
 */
export const HouseholdMembers_Strc_Screen_CSRec = record('HouseholdMembers_Strc_Screen_CSRec', {
  CustomerGuid: named('Cid', text()),
  CustomerName: text(),
  CustomerPhoneNumber: text(),
  HouseholdStatus: named('Status', text()),
  RequestTime: dateTime(),
  AcceptanceTime: dateTime(),
});

export const HouseholdDto_Screen_CSRec = record('HouseholdDto_Screen_CSRec', {
  IsMember: boolean(),
  IsHost: boolean(),
  HouseholdHostId: text(),
  HouseholdHostCardNo: text(),
  HouseholdMembers_Strc: list(HouseholdMembers_Strc_Screen_CSRec),
  ActivationDateTime: dateTime(),
  DeactivationDateTime: dateTime(),
});
