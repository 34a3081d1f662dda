import { decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const WalletBalanceRec = record('WalletBalanceRec', { WalletId: text(), Balance: decimal() });
export type WalletBalanceRec = RecordOf<typeof WalletBalanceRec>;

// The back end alone fills and reads the following ones.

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
