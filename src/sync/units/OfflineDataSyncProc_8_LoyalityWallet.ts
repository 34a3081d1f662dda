import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { WalletBalanceRec } from '../../model/customer/walletRecords.ts';
import { LocalLoyalityWallet } from '../../phoneData/content/LocalLoyalityWallet.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, list } from '../../runtime/values/fields.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { syncUnit } from '../queue/syncUnit.ts';

export const ServerDataSync_8_LoyalityWallet = serverCall(
  'Zivrana_Sync/ActionServerDataSync_8_LoyalityWallet',
  {
    outputs: {
      SyncValidity_LoyalityWallet: integer(),
      /** The ids are the texts that the loyalty action gives as `Wallet_First` and `Wallet_Second`. */
      WalletBalanceList: list(WalletBalanceRec),
    },
  },
);

const OfflineDataSync_8_LoyaltyWallet = syncUnit({
  timedAs: MainSyncUnit.LoyalityWallet,
  validity: 'SyncValidity_LoyalityWallet',
  table: LocalLoyalityWallet,
  ask: () => ServerDataSync_8_LoyalityWallet(),
  write: ({ WalletBalanceList }) => LocalLoyalityWallet.replaceAll(WalletBalanceList),
});

export const OfflineDataSyncProc_8_LoyalityWallet = syncProcedure({
  semaphore: Zivrana.IsSemaphoreLoyalityWallet,
  inProgress: Zivrana.IsSynchronize_LoyalityWallet,
  toggle: FeatureToggle.LoayltyAction,
  run: OfflineDataSync_8_LoyaltyWallet,
});
