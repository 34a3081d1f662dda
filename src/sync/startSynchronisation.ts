import { pushMessaging } from '../platform/app/pushMessaging.ts';
import { isSignedIn, signedInUser } from '../runtime/calls/session.ts';
import { onLifeCycle } from '../runtime/work/lifeCycle.ts';
import { later } from '../runtime/work/run.ts';
import { bringNews } from './bringNews.ts';
import { OfflineDataSync_BySyncUnit } from './OfflineDataSync_BySyncUnit.ts';
import { onComingOnline } from './onComingOnline.ts';
import { makeUpForMissedUnits, startSyncQueue, TriggerOfflineDataSync } from './queue/syncQueue.ts';
import { OfflineDataSycn_InitialOnReady_AsyncPart } from './sequences.ts';
import { OfflineDataSync_PhoneCountry } from './units/OfflineDataSync_PhoneCountry.ts';

/** When the queue runs missed units again, and whether it repeats a failed one by itself. */
export const OfflineDataSync_Configuration = () => ({
  SyncOnOnline: true,
  SyncOnLogin: true,
  /** `OfflineDataSycn_InitialOnResume` runs them together with the others, so that none is asked for twice. */
  SyncOnResume: true,
  RetryOnError: false,
  RetryIntervalInSeconds: 30,
});

/** Once, when the app is ready to work. */
export function startSynchronisation(): void {
  const { SyncOnOnline, SyncOnLogin, ...retry } = OfflineDataSync_Configuration();
  startSyncQueue(OfflineDataSync_BySyncUnit, retry.RetryOnError ? retry.RetryIntervalInSeconds : 0);
  // On every first screen: an address may lead past the welcome section.
  onLifeCycle('loadComplete', bringNews);
  onLifeCycle('loadComplete', listenForMessages);
  if (SyncOnLogin) signedInUser.subscribe((user) => user && later('login', makeUpForMissedUnits));
  if (SyncOnOnline) onComingOnline(catchUp);
}

/** A push message announces one in the inbox, which is fetched at once. */
async function listenForMessages(): Promise<void> {
  (await pushMessaging())?.listen(() => TriggerOfflineDataSync('InApp'));
}

/** Phones lose their connection often: a unit whose data are still valid asks nothing. */
async function catchUp(): Promise<void> {
  makeUpForMissedUnits();
  // The sign-in needs the phone countries.
  if (!isSignedIn()) return OfflineDataSync_PhoneCountry();
  TriggerOfflineDataSync('CustomerSettings');
  TriggerOfflineDataSync('J4Y');
  OfflineDataSycn_InitialOnReady_AsyncPart();
}
