import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { isOnline } from '../../platform/network.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { type Deferred, deferred } from '../../runtime/work/deferred.ts';
import { hasLeft } from '../../runtime/work/exceptions.ts';
import { tell, tellFailure } from './syncListeners.ts';
import { rowsAreWritten } from './writing.ts';

const waiting = new Map<MainSyncUnit, Deferred<void>>();
/** Units that have brought nothing: they failed, or ran without a connection or a customer. */
const missed = new Set<MainSyncUnit>();

type RunUnit = (SyncUnit: MainSyncUnit) => Promise<void>;
let run: RunUnit | undefined;
let retryAfter = 0;
let working: Promise<void> | undefined;

/**
 * Starts the queue, with the units that are waiting already. A failed unit runs again by itself after so many
 * seconds; with 0 it does not.
 */
export function startSyncQueue(runUnit: RunUnit, RetryIntervalInSeconds = 0): void {
  run = runUnit;
  retryAfter = RetryIntervalInSeconds;
  workOff();
}

/** Queues a unit and returns at once. */
export function TriggerOfflineDataSync(SyncUnit: MainSyncUnit): void {
  void synchronized(SyncUnit);
}

/** Queues a unit, unless it is waiting already, and ends when it has run, also when it has failed. */
export function synchronized(SyncUnit: MainSyncUnit): Promise<void> {
  const ended = waiting.get(SyncUnit) ?? deferred();
  waiting.set(SyncUnit, ended);
  workOff();
  return ended.promise;
}

/** Hands over the units that have brought nothing: the caller runs them again. */
export function takeMissedUnits(): MainSyncUnit[] {
  const units = [...missed];
  missed.clear();
  return units;
}

export const makeUpForMissedUnits = () => takeMissedUnits().forEach(TriggerOfflineDataSync);

/** Empties the queue. Afterwards no row is being written any more, so that the tables can be cleared. */
export function DiscardPendingSyncUnits(): Promise<void> {
  for (const ended of waiting.values()) ended.resolve();
  waiting.clear();
  missed.clear();
  return rowsAreWritten();
}

/** Ends when no unit is left to run. */
export async function queueIsEmpty(): Promise<void> {
  while (working) await working;
}

function workOff(): void {
  if (!run) return;
  working ??= runWaiting(run).finally(() => {
    working = undefined;
    // A unit may have been queued just after the last one ended.
    if (waiting.size) workOff();
  });
}

async function runWaiting(run: RunUnit): Promise<void> {
  // A caller that queues several units queues all of them before the first one starts.
  await undefined;
  // Units that are queued meanwhile join the end of the round.
  for (const [SyncUnit, ended] of waiting) {
    waiting.delete(SyncUnit);
    await runUnit(SyncUnit, run);
    ended.resolve();
  }
}

async function runUnit(SyncUnit: MainSyncUnit, run: RunUnit): Promise<void> {
  if (!isOnline.peek() || !isSignedIn()) missed.add(SyncUnit);
  tell((listener) => listener.OnSyncStart?.(SyncUnit));
  try {
    await run(SyncUnit);
    tell((listener) => listener.OnSyncComplete?.(SyncUnit));
  } catch (failure) {
    if (!hasLeft(failure)) missed.add(SyncUnit);
    if (retryAfter) setTimeout(makeUpForMissedUnits, retryAfter * 1000);
    tellFailure(SyncUnit, failure);
  }
}
