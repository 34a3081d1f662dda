import {
  date,
  integer,
  longInteger,
  named,
  phoneNumber,
  required,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** The back end's customer, as far as the app shows one. */
export const CustomerRec = record('CustomerRec', {
  Id: longInteger(),
  FirstName: text(),
  PhoneNumber: phoneNumber(),
  Email: text(),
});
export type CustomerRec = RecordOf<typeof CustomerRec>;

/** A customer who is being created. */
export const NewCustomerRec = record('NewCustomerRec', {
  Guid: required(text()),
  FirstName: required(text()),
  LastName: text(),
  PhoneNumber: required(text()),
  DateOfBirth: date(),
  UserId: integer(),
  CurdNumber: required(text()),
});
export type NewCustomerRec = RecordOf<typeof NewCustomerRec>;

export const CustomerPersonalDataRec = record('CustomerPersonalDataRec', {
  CustomerId: named('Guid', text()),
  FirstName: text(),
  LastName: text(),
  PhoneNumber: text(),
  Email: text(),
  DateOfBirth: date(),
  PreferredStore: text(),
});
