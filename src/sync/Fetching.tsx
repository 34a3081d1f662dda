import { useState } from 'preact/hooks';
import { background } from '../runtime/work/run.ts';
import { useTimeout } from '../runtime/work/timers.ts';
import { bringNews } from './bringNews.ts';
import { queueIsEmpty } from './queue/syncQueue.ts';

interface FetchingProps {
  isLacking(): boolean;
}

/** Brings everything that is due, and ends when it has come or failed. */
export async function fetchWhatLacks(isLacking: () => boolean): Promise<void> {
  // It may be on its way: the start of the app asks for it too.
  await queueIsEmpty();
  if (!isLacking()) return;
  await bringNews();
  await queueIsEmpty();
}

/** Stands where something lacks, and gets it as soon as the back end answers again. It draws nothing. */
export function Fetching({ isLacking }: FetchingProps) {
  const [pause, setPause] = useState(0);
  useTimeout(() => {
    background('first fetch', async () => {
      await fetchWhatLacks(isLacking);
      // It grows: a back end that is down would not get up again under the questions of all phones.
      if (isLacking()) setPause(1.5 * pause || 5_000);
    });
  }, pause);
  return null;
}
