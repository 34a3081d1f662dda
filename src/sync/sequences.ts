import { MainSyncUnit } from '../model/configuration/MainSyncUnit.ts';
import { Zivrana } from '../phoneData/Zivrana.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { hasLeft, LostAnswer } from '../runtime/work/exceptions.ts';
import { tolerate } from '../runtime/work/run.ts';
import { isRowUntold } from './choices.ts';
import { logOutOnDemand } from './logOutOnDemand.ts';
import { oneAfterAnother } from './oneAfterAnother.ts';
import { RefreshSynValidityChangeStore } from './queue/refreshValidity.ts';
import { synchronized, TriggerOfflineDataSync } from './queue/syncQueue.ts';
import { resetEveryValidity, validities } from './queue/validities.ts';
import { OfflineDataSync_ChangeLanguage } from './units/OfflineDataSync_ChangeLanguage.ts';
import { OfflineDataSync_CustomerData } from './units/OfflineDataSync_CustomerData.ts';
import { OfflineDataSyncProc_1_CustomerSettings } from './units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { OfflineDataSyncProc_2_J4y } from './units/OfflineDataSyncProc_2_J4y.ts';
import { OfflineDataSyncProc_6_Loyality } from './units/OfflineDataSyncProc_6_Loyality.ts';
import { OfflineDataSyncProc_7_Carousel } from './units/OfflineDataSyncProc_7_Carousel.ts';
import { OfflineDataSyncProc_8_LoyalityWallet } from './units/OfflineDataSyncProc_8_LoyalityWallet.ts';

const queue = (...units: MainSyncUnit[]) => {
  for (const unit of units) TriggerOfflineDataSync(unit);
};

/** The first synchronisation after a sign-in: what the home screen shows first. */
export function OfflineDataSycn_InitialOnReady_SyncPart(): Promise<void> {
  // Valid or not: they bring the customer's latest row, which goes out with the last step.
  validities.SyncValidityCustomSettings.end();
  return oneAfterAnother(
    () => OfflineDataSyncProc_1_CustomerSettings(true),
    OfflineDataSyncProc_2_J4y,
    OfflineDataSyncProc_8_LoyalityWallet,
    OfflineDataSync_ChangeLanguage,
  );
}

/** The start of the app queues all units but these. */
const notQueuedAtStart: readonly MainSyncUnit[] = [
  // The home section has waited for them.
  'CustomerSettings',
  'J4Y',
  'ChangeLanguage',
  // They come along with the settings and the carousels.
  'InApp',
  'MainPageOrder',
  // Is queued after a sign-in.
  'NearestStores',
  // Is queued when there is something to tell.
  'CustomerData',
];

/** The rest of the first synchronisation, in the background. */
export function OfflineDataSycn_InitialOnReady_AsyncPart(): void {
  if (!isSignedIn()) return;
  if (isRowUntold()) queue('CustomerData');
  queue(...Object.values(MainSyncUnit).filter((unit) => !notQueuedAtStart.includes(unit)));
}

export async function OfflineDataSycn_InitialOnReady(): Promise<void> {
  try {
    await OfflineDataSycn_InitialOnReady_SyncPart();
  } catch (failure) {
    if (hasLeft(failure)) throw failure;
    // The home section waits for these, so they are tried again before the rest.
    queue('CustomerSettings', 'J4Y', 'LoyalityWallet');
    // They bring part of what the settings do, which may fail alone.
    const isDown = (failure as Error).cause instanceof LostAnswer;
    if (!isDown && validities.SyncValidityCustomSettings.hasFailed) queue('InApp', 'MainPageOrder');
  } finally {
    // Also after a failure: what is queued here does not depend on what has failed.
    OfflineDataSycn_InitialOnReady_AsyncPart();
  }
}

const { ChangeLanguage, CustomerData, CustomerSettings, InApp, ...others } = MainSyncUnit;

/** Runs every unit, and ends with the last one. A failure of one is reported, and does not stop the others. */
export async function OfflineDataSync_AllSyncUnits(isPullDown: boolean): Promise<void> {
  if (!isSignedIn()) return;
  // A shopper who pulls wants new data, even if the old ones are still valid.
  if (isPullDown) resetEveryValidity();
  // It brings the settings too, and the customer's latest row, which goes out with the language's content.
  const customer = synchronized(CustomerData).then(() =>
    Promise.all([
      synchronized(CustomerSettings),
      tolerate('language content', OfflineDataSync_ChangeLanguage),
    ]),
  );
  await Promise.all([customer, synchronized(InApp), ...Object.values(others).map(synchronized)]);
}

/** When the app comes back to the front. */
export const OfflineDataSycn_InitialOnResume = () => OfflineDataSync_AllSyncUnits(false);

/** When the shopper pulls the home screen down. */
export const OfflineDataSycn_InitialOnPullDown = () => OfflineDataSync_AllSyncUnits(true);

export function OfflineDataSycn_InitialOnChangeStore(): void {
  RefreshSynValidityChangeStore();
  queue('CustomerSettings', 'J4Y', 'QORM');
}

export async function OfflineDataSycn_InitialOnChangeLanguage(): Promise<void> {
  await oneAfterAnother(
    OfflineDataSync_ChangeLanguage,
    // Those with texts are due now. Two of them follow at once.
    async () =>
      queue(InApp, ...Object.values(others).filter((unit) => unit !== 'Loyality' && unit !== 'Carousel')),
    OfflineDataSyncProc_6_Loyality,
    OfflineDataSyncProc_7_Carousel,
  );
}

/** Brings the customer's data up to date on both sides, and what depends on the chosen store. */
export async function OfflineDataSync_OnCustomerSync(): Promise<void> {
  const customer = await OfflineDataSync_CustomerData();
  if (customer?.NeedLogout) return logOutOnDemand();
  if (customer) Zivrana.IsStoreSelected.value = customer.IsStoreSelected;
  OfflineDataSycn_InitialOnChangeStore();
}
