import { useState } from 'preact/hooks';
import { walletFetch } from '../../card/wallet/walletFetch.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { background } from '../../runtime/work/run.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import { bringNews } from '../../sync/bringNews.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { queueIsEmpty } from '../../sync/queue/syncQueue.ts';
import { takeBackEveryComplaint } from './complaints.ts';

/** How everything is doing that the home section shows, as far as the phone has never had it. */
export const homeFetches = () => ({
  settings: firstFetch('SyncValidityCustomSettings'),
  J4y: firstFetch('SyncValidityJ4y'),
  Qorm: firstFetch('SyncValidityQorm'),
  Carousel: firstFetch('SyncValidityCarousel', FeatureToggle.Carousels),
  Leaflet: firstFetch('SyncValidityLeaflet'),
  wallet: walletFetch(),
});

const isLacking = () => Object.values(homeFetches()).some(Boolean);

async function fetchWhatLacks(): Promise<void> {
  // It may be on its way: the welcome section asks for it too, unless it was skipped.
  await queueIsEmpty();
  if (!isLacking()) return;
  await bringNews();
  await queueIsEmpty();
  if (!isLacking()) takeBackEveryComplaint();
}

/** Whoever lacks something gets it when the back end answers again. */
export function useFirstFetch(): void {
  const [pause, setPause] = useState(0);
  useTimeout(() => {
    background('first fetch', async () => {
      await fetchWhatLacks();
      // It grows: a back end that is down would not get up again under the questions of all phones.
      if (isLacking()) setPause(1.5 * pause || 5_000);
    });
  }, pause);
}
