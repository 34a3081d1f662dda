/*
 * Declares the shapes of customer data, from segmentation and card types to the phone number
 * whitelist and login attempts. They are independent of one another, and the code here only
 * describes fields.
 */
import { listRow } from '../model/commonRecords.ts';
import { now } from '../runtime/values/dateTime.ts';
import { boolean, dateTime, longInteger, phoneNumber, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const CustomerDetailsRec = record('CustomerDetailsRec', { CustomerId: longInteger() });

export const CustomerSegmentationRec = record('CustomerSegmentationRec', {
  Id: longInteger(),
  IsShowTobacco: boolean(),
  TobaccoConsent: boolean(),
});

export const KxCardTypeRec = record('KxCardTypeRec', { Type: text() });

export const CustomerExternalStatusRec = record('CustomerExternalStatusRec', listRow);

/**
 * The fields of listRow come first, so a Message among them would be replaced by this one.
 */
export const ErrorMessagesRec = record('ErrorMessagesRec', { ...listRow, Message: text() });

export const PhonenumberWhitelistRec = record('PhonenumberWhitelistRec', {
  Id: longInteger(),
  PhoneNumber: phoneNumber(),
  UserExternalId: text(),
  IsActive: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: longInteger(),
});

/**
 * `now` is handed over without being called. A call here would fix the time at which the module
 * loads.
 */
export const LoginAttemptsRec = record('LoginAttemptsRec', {
  Id: longInteger(),
  PedingRegistrationId: longInteger(),
  Hash: text(),
  DateTimeAttempt: dateTime(now),
  UnlockLastTime: dateTime(),
  IsPinCodeFailed: boolean(),
});
