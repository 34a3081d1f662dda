import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { texts } from '../../runtime/values/texts.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { requireConnection } from '../../sync/requireConnection.ts';
import { OfflineDataSyncProc_1_CustomerSettings } from '../../sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { OfflineDataSyncProc_6_Loyality } from '../../sync/units/OfflineDataSyncProc_6_Loyality.ts';
import { OfflineDataSyncProc_8_LoyalityWallet } from '../../sync/units/OfflineDataSyncProc_8_LoyalityWallet.ts';

const { LoayltyAction } = FeatureToggle;

/** For whoever has no wallet yet because it did not come. */
export const missingWallet = texts({
  'pl-PL': { title: 'Nie udało się pobrać Portmonetki', retry: 'Spróbuj ponownie' },
  'en-001': { title: 'Your wallet could not be loaded', retry: 'Try again' },
});

/** How the wallet is doing on a phone that has never had it: it needs the loyalty action's words and the balances. */
export const walletFetch = () =>
  firstFetch('SyncValidity_Loyality', LoayltyAction) ??
  firstFetch('SyncValidity_LoyalityWallet', LoayltyAction);

/** The shopper wants another try. */
export async function fetchWallet(): Promise<void> {
  requireConnection();
  // They say whether there is a wallet at all.
  await OfflineDataSyncProc_1_CustomerSettings(false);
  await OfflineDataSyncProc_6_Loyality();
  await OfflineDataSyncProc_8_LoyalityWallet();
}
