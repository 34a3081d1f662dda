/*
 * Declares the customer's wallet and the data of a payment card.
 */
import { longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

/**
 * Balance and the Stat fields are text, so they must be converted before anyone calculates with
 * them.
 */
export const CustomerWalletRec = record('CustomerWalletRec', {
  Id: longInteger(),
  CustomerId: longInteger(),
  WalletId: text(),
  Balance: text(),
  Version: text(),
  Stat_Lost: text(),
  Stat_TransferredOut: text(),
  Stat_TransferredIn: text(),
  Stat_Issued: text(),
});

export const PaymentStructRec = record('PaymentStructRec', {
  CarrierIdType: text('1'),
  CardNumber: text(),
  PaymentData: text(),
});
