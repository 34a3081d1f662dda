import { now } from '../../runtime/values/dateTime.ts';
import {
  boolean,
  date,
  dateTime,
  integer,
  longInteger,
  named,
  phoneNumber,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { listRow } from '../commonRecords.ts';

/** The back end's customer, as far as the app shows one. */
export const CustomerRec = record('CustomerRec', {
  Id: longInteger(),
  FirstName: text(),
  PhoneNumber: phoneNumber(),
  Email: text(),
});
export type CustomerRec = RecordOf<typeof CustomerRec>;

export const CustomerDetailsRec = record('CustomerDetailsRec', { CustomerId: longInteger() });

export const CustomerSegmentationRec = record('CustomerSegmentationRec', {
  Id: longInteger(),
  IsShowTobacco: boolean(),
  TobaccoConsent: boolean(),
});

/** A customer who is being created. */
export const NewCustomerRec = record('NewCustomerRec', {
  Guid: text(),
  FirstName: text(),
  LastName: text(),
  PhoneNumber: text(),
  DateOfBirth: date(),
  UserId: integer(),
  CurdNumber: text(),
});
export type NewCustomerRec = RecordOf<typeof NewCustomerRec>;

export const KxCardTypeRec = record('KxCardTypeRec', { Type: text() });

// The back end alone fills and reads the following ones.

export const CustomerExternalStatusRec = record('CustomerExternalStatusRec', listRow);

export const ErrorMessagesRec = record('ErrorMessagesRec', { ...listRow, Message: text() });

export const CustomerPersonalDataRec = record('CustomerPersonalDataRec', {
  CustomerId: named('Guid', text()),
  FirstName: text(),
  LastName: text(),
  PhoneNumber: text(),
  Email: text(),
  DateOfBirth: date(),
  PreferredStore: text(),
});

export const PhonenumberWhitelistRec = record('PhonenumberWhitelistRec', {
  Id: longInteger(),
  PhoneNumber: phoneNumber(),
  UserExternalId: text(),
  IsActive: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: longInteger(),
});

export const LoginAttemptsRec = record('LoginAttemptsRec', {
  Id: longInteger(),
  PedingRegistrationId: longInteger(),
  Hash: text(),
  DateTimeAttempt: dateTime(now),
  UnlockLastTime: dateTime(),
  IsPinCodeFailed: boolean(),
});
