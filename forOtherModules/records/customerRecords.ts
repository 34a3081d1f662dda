/*
 * Declares the record types that surround a customer, such as statuses, segmentation, wallet,
 * login attempts and card payment data. Two structures join CustomerRec from the shared model with
 * records declared here. They keep the parts under separate keys, so equal field names in two
 * parts, such as Id, do not overwrite one another.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { CustomerRec } from '../../src/model/customer/customerRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import {
  boolean,
  dateTime,
  longInteger,
  phoneNumber,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const CustomerStatusRec = record('CustomerStatusRec', listRow);
export const CustomerExternalStatusRec = record('CustomerExternalStatusRec', listRow);
export const ErrorMessagesRec = record('ErrorMessagesRec', { ...listRow, Message: text() });
export const KxCardTypeRec = single('KxCardTypeRec', { Type: required(text()) });
export const CustomerDetailsRec = record('CustomerDetailsRec', { CustomerId: longInteger() });

export const CustomerSegmentationRec = record('CustomerSegmentationRec', {
  Id: required(longInteger()),
  IsShowTobacco: boolean(),
  TobaccoConsent: boolean(),
});

export const CustomerCustomerDetailsRecord = record('CustomerCustomerDetailsRecord', {
  Customer: CustomerRec,
  CustomerDetails: CustomerDetailsRec,
});

/**
 * Adds the segmentation to the pair in CustomerCustomerDetailsRecord. The name lists the parts in
 * the order of the keys.
 */
export const CustomerCustomerSegmentationCustomerDetailsRecord = record(
  'CustomerCustomerSegmentationCustomerDetailsRecord',
  {
    Customer: CustomerRec,
    CustomerSegmentation: CustomerSegmentationRec,
    CustomerDetails: CustomerDetailsRec,
  },
);

export const PhonenumberWhitelistRec = record('PhonenumberWhitelistRec', {
  Id: required(longInteger()),
  PhoneNumber: phoneNumber(),
  UserExternalId: text(),
  IsActive: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: longInteger(),
});

/**
 * DateTimeAttempt receives now itself, not the result of a call, so no moment is fixed here while
 * the module loads.
 */
export const LoginAttemptsRec = record('LoginAttemptsRec', {
  Id: required(longInteger()),
  PedingRegistrationId: longInteger(),
  Hash: text(),
  DateTimeAttempt: required(dateTime(now)),
  UnlockLastTime: dateTime(),
  IsPinCodeFailed: boolean(),
});

/**
 * Balance and the Stat_ fields are text, so convert them before doing sums: '10' + '5' gives
 * '105', not 15.
 */
export const CustomerWalletRec = record('CustomerWalletRec', {
  Id: required(longInteger()),
  CustomerId: longInteger(),
  WalletId: text(),
  Balance: text(),
  Version: text(),
  Stat_Lost: text(),
  Stat_TransferredOut: text(),
  Stat_TransferredIn: text(),
  Stat_Issued: text(),
});

/**
 * CarrierIdType is text, so a strict comparison must use '1' and not the number 1.
 */
export const PaymentStructRec = record('PaymentStructRec', {
  CarrierIdType: required(text('1')),
  CardNumber: required(text()),
  PaymentData: text(),
});
