import { effect } from '@preact/signals-core';
import { isOnline } from '../platform/network.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { later } from '../runtime/work/failures.ts';
import { onLifeCycle } from '../runtime/work/lifeCycle.ts';
import { bringNews } from './bringNews.ts';
import { OfflineDataSync_BySyncUnit } from './OfflineDataSync_BySyncUnit.ts';
import { makeUpForMissedUnits, startSyncQueue, TriggerOfflineDataSync } from './queue/syncQueue.ts';
import { OfflineDataSycn_InitialOnReady_AsyncPart } from './sequences.ts';
import { OfflineDataSync_PhoneCountry } from './units/OfflineDataSync_PhoneCountry.ts';

/** When the queue runs by itself. No unit is tried again before something queues it. */
export const OfflineDataSync_Configuration = () => ({
  SyncOnOnline: true,
  SyncOnLogin: true,
  SyncOnResume: true,
  RetryOnError: false,
  RetryIntervalInSeconds: 30,
});

/** Once, when the app is ready to work. */
export function startSynchronisation(): void {
  const { SyncOnOnline, SyncOnResume } = OfflineDataSync_Configuration();
  startSyncQueue(OfflineDataSync_BySyncUnit);
  // Whichever screen is on show: an address may lead past the welcome section.
  onLifeCycle('loadComplete', bringNews);
  if (SyncOnResume) onLifeCycle('resume', () => isOnline.peek() && makeUpForMissedUnits());
  if (SyncOnOnline) onComingOnline(catchUp);
}

function onComingOnline(work: () => void): void {
  let wasOnline = isOnline.peek();
  effect(() => {
    if (isOnline.value && !wasOnline) later('coming online', work);
    wasOnline = isOnline.value;
  });
}

/** Validity keeps this cheap for whoever loses the connection all the time. */
async function catchUp(): Promise<void> {
  makeUpForMissedUnits();
  // Somebody who is about to sign in needs the countries.
  if (!isSignedIn()) return OfflineDataSync_PhoneCountry();
  TriggerOfflineDataSync('CustomerSettings');
  TriggerOfflineDataSync('J4Y');
  OfflineDataSycn_InitialOnReady_AsyncPart();
}
