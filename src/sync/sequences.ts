import { MainSyncUnit } from '../model/configuration/MainSyncUnit.ts';
import { Zivrana } from '../phoneData/Zivrana.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { hasLeft, LostAnswer } from '../runtime/work/exceptions.ts';
import { report } from '../runtime/work/failures.ts';
import { tolerate } from '../runtime/work/run.ts';
import { isLanguageUntold, isRowUntold } from './choices.ts';
import { logOutOnDemand } from './logOutOnDemand.ts';
import { oneAfterAnother } from './oneAfterAnother.ts';
import { RefreshSynValidityChangeStore } from './queue/refreshValidity.ts';
import { synchronized, TriggerOfflineDataSync, takeMissedUnits } from './queue/syncQueue.ts';
import { resetEveryValidity, validities } from './queue/validities.ts';
import { tellLanguageAnew } from './tellLanguage.ts';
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
  // Valid or not: they bring the customer's latest row, which goes out with the last step, and the messages.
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

/** The unit that brings the settings. With a choice that the back end does not know, it is the one that tells it. */
const settingsUnit = () => (isRowUntold() ? MainSyncUnit.CustomerData : MainSyncUnit.CustomerSettings);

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
    report(failure, 'first synchronisation');
    // The home section waits for these, so they are tried again before the rest.
    queue(settingsUnit(), 'J4Y', 'LoyalityWallet');
    // They bring part of what the settings do, which may fail alone.
    const isDown = (failure as Error).cause instanceof LostAnswer;
    if (!isDown && validities.SyncValidityCustomSettings.hasFailed) queue('InApp', 'MainPageOrder');
  } finally {
    // Also after a failure: what is queued here does not depend on what has failed.
    OfflineDataSycn_InitialOnReady_AsyncPart();
  }
}

const { ChangeLanguage, CustomerData, CustomerSettings, InApp, ...others } = MainSyncUnit;

/** The settings bring the messages too, and the customer's latest row, which goes out with the language's content. */
async function customerAndTexts(): Promise<void> {
  const unit = takeMissedUnits().includes(CustomerData) ? CustomerData : settingsUnit();
  const settings = validities.SyncValidityCustomSettings;
  const areDue = unit === CustomerData || settings.hasEnded;
  // All that has texts needs the language to be told, and shares that try.
  await (isLanguageUntold() ? tolerate('new language', tellLanguageAnew) : synchronized(unit));
  await Promise.all([
    areDue && !settings.hasFailed ? undefined : synchronized(InApp),
    tolerate('language content', OfflineDataSync_ChangeLanguage),
  ]);
}

/**
 * Runs every unit that has something to ask or to tell, and ends with the last one. A failure of one is reported, and
 * does not stop the others.
 */
export async function OfflineDataSync_AllSyncUnits(isPullDown: boolean): Promise<void> {
  if (!isSignedIn()) return;
  // A shopper who pulls wants new data, even if the old ones are still valid.
  if (isPullDown) resetEveryValidity();
  await Promise.all([customerAndTexts(), ...Object.values(others).map(synchronized)]);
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
