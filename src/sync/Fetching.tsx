import { useState } from 'preact/hooks';
import { background } from '../runtime/work/run.ts';
import { growingPause, useTimeout } from '../runtime/work/timers.ts';
import { bringNews } from './bringNews.ts';
import { queueIsEmpty } from './queue/syncQueue.ts';
import { requireConnection } from './requireConnection.ts';

interface FetchingProps {
  isMissing(): boolean;
}

/** Brings everything that is due, and ends when it has come or failed. */
async function fetchMissing(isMissing: () => boolean): Promise<void> {
  // It may be on its way: the start of the app asks for it too.
  await queueIsEmpty();
  if (!isMissing()) return;
  await bringNews();
  await queueIsEmpty();
}

/** For a button that tries again. */
export async function fetchOnDemand(isMissing: () => boolean): Promise<void> {
  requireConnection();
  await fetchMissing(isMissing);
}

/** Fetches missing data again and again, as long as it is on the page. It draws nothing. */
export function Fetching({ isMissing }: FetchingProps) {
  const [{ tries, pause }, setNext] = useState({ tries: 0, pause: 0 });
  useTimeout(() => {
    background('first fetch', async () => {
      await fetchMissing(isMissing);
      if (isMissing()) setNext({ tries: tries + 1, pause: growingPause(tries) });
    });
  }, pause);
  return null;
}
