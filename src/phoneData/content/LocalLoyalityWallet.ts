import { table } from '../../runtime/database/table.ts';
import { decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalLoyalityWalletRec = record('LocalLoyalityWalletRec', {
  Id: longInteger(),
  WalletId: text(),
  Balance: decimal(),
});
export type LocalLoyalityWalletRec = RecordOf<typeof LocalLoyalityWalletRec>;

/** What the customer has in each loyalty wallet. */
export const LocalLoyalityWallet = table('LocalLoyalityWallet', {
  physicalName: 'OSUSR_gum_LocalLoyalityWallet',
  record: LocalLoyalityWalletRec,
  belongsTo: 'customer',
});
