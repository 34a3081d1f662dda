/*
 * Declares the records for payment activation and payment status codes, one of them a plain lookup
 * row.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { dateTime, named, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const PaymentActivationStatus2Rec = record('PaymentActivationStatus2Rec', listRow);
export const PaymentStatusCodeRec = single('PaymentStatusCodeRec', { Key: required(text()) });

/**
 * In JSON CustomerExternaId goes under the name CustomerId, so a second field with that JSON name
 * would collide with it.
 */
export const PaymentActivationStatusRec = record('PaymentActivationStatusRec', {
  TimeStamp: dateTime(),
  CustomerExternaId: named('CustomerId', text()),
  ActivationStatus: text(),
});
