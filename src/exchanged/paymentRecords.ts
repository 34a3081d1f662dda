import { boolean, dateTime, integer, named, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const PaymentActivationStatus2Rec = record('PaymentActivationStatus2Rec', {
  Id: integer(),
  Label: text(),
  Order: integer(),
  Is_Active: boolean(),
});

export const PaymentStatusCodeRec = record('PaymentStatusCodeRec', { Key: text() });

export const PaymentActivationStatusRec = record('PaymentActivationStatusRec', {
  TimeStamp: dateTime(),
  CustomerExternaId: named('CustomerId', text()),
  ActivationStatus: text(),
});
