import { WalletBalanceRec } from '../../model/customer/walletRecords.ts';
import { integer, list, optional } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';

export const ServerDataSync_8_LoyalityWallet = serverCall(
  'Zivrana_Sync/ActionServerDataSync_8_LoyalityWallet',
  {
    version: '9JJqhmlq/VHX4EKRZKcS1w',
    outputs: {
      SyncValidity_LoyalityWallet: integer(),
      /** The ids are the texts that the loyalty action gives as `Wallet_First` and `Wallet_Second`. */
      WalletBalanceList: optional(list(WalletBalanceRec)),
    },
  },
);
