import { decimal, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const WalletBalanceRec = record('WalletBalanceRec', { WalletId: text(), Balance: decimal() });
export type WalletBalanceRec = RecordOf<typeof WalletBalanceRec>;
