import { boolean, date, list, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// A customer's profile between the back end's own services.

export const CustomerPropertyItemRec = record('CustomerPropertyItemRec', {
  Name: text(),
  Value: text(),
  ReadOnly: boolean(),
  Required: boolean(),
  ValidationRegex: text(),
});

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
