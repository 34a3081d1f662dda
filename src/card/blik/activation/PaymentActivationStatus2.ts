import { boolean, dateTime, integer, named, text } from '../../../runtime/values/fields.ts';
import { record } from '../../../runtime/values/record.ts';

/** The states of an activation. */
export const PaymentActivationStatus2 = {
  pending: 1,
  active: 2,
  failed: 3,
  /** The shopper's banking app does not offer it. */
  notOffered: 4,
  unavailable: 5,
  expired: 6,
} as const;
export type PaymentActivationStatus2 =
  (typeof PaymentActivationStatus2)[keyof typeof PaymentActivationStatus2];

// The back end alone fills and reads the following ones.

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
