import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { texts } from '../../runtime/values/texts.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { requireConnection } from '../../sync/requireConnection.ts';
import { OfflineDataSyncProc_1_CustomerSettings } from '../../sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { OfflineDataSyncProc_6_Loyality } from '../../sync/units/OfflineDataSyncProc_6_Loyality.ts';
import { OfflineDataSyncProc_8_LoyalityWallet } from '../../sync/units/OfflineDataSyncProc_8_LoyalityWallet.ts';

const { LoayltyAction } = FeatureToggle;

/** For a customer whose wallet could not be loaded yet. */
export const missingWallet = texts({
  'pl-PL': { title: 'Nie udało się pobrać portmonetki', retry: 'Spróbuj ponownie' },
  'en-001': { title: 'Your wallet could not be loaded', retry: 'Try again' },
});

/** The state of the wallet's first download. The wallet needs the loyalty action's texts and the balances. */
export const walletFetch = () =>
  firstFetch('SyncValidity_Loyality', LoayltyAction) ??
  firstFetch('SyncValidity_LoyalityWallet', LoayltyAction);

/** Loads the wallet again after a failure. */
export async function fetchWallet(): Promise<void> {
  requireConnection();
  // The settings say whether there is a wallet at all.
  await OfflineDataSyncProc_1_CustomerSettings(false);
  await OfflineDataSyncProc_6_Loyality();
  await OfflineDataSyncProc_8_LoyalityWallet();
}
