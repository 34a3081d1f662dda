import { type ReadonlySignal, useSignal } from '@preact/signals';
import { isOnline } from '../../platform/network.ts';
import { NullDateTime } from '../../runtime/values/dateTime.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import { queueIsEmpty } from '../../sync/queue/syncQueue.ts';

/**
 * Tells by the time of its last run whether something is still to come for the first time. Its room is kept
 * so long, and nothing moves when it arrives; but only while it is being fetched, since it may have failed.
 */
export function useFirstFetch(): (LastSyncDateTime: ReadonlySignal<string>) => boolean {
  const isOver = useSignal(false);
  useTimeout(async () => {
    await queueIsEmpty();
    isOver.value = true;
  }, 10_000);
  return (LastSyncDateTime) => LastSyncDateTime.value === NullDateTime && isOnline.value && !isOver.value;
}
