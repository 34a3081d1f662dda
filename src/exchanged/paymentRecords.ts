/*
 * Declares the records for payment activation and for the payment status code.
 */
import { listRow } from '../model/commonRecords.ts';
import { single } from '../model/wrapper.ts';
import { dateTime, named, required, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const PaymentActivationStatus2Rec = record('PaymentActivationStatus2Rec', listRow);
export const PaymentStatusCodeRec = single('PaymentStatusCodeRec', { Key: required(text()) });

/**
 * The customer's field has two names: code uses CustomerExternaId, and named gives it
 * 'CustomerId'. Renaming one leaves the other as it is.
 */
export const PaymentActivationStatusRec = record('PaymentActivationStatusRec', {
  TimeStamp: dateTime(),
  CustomerExternaId: named('CustomerId', text()),
  ActivationStatus: text(),
});
