import { useEffect } from 'preact/hooks';
import { walletFetch } from '../../card/wallet/walletFetch.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { background } from '../../runtime/work/run.ts';
import { useInterval } from '../../runtime/work/timers.ts';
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

const fetching = new OneAtATime();

const isLacking = () => Object.values(homeFetches()).some(Boolean);

async function fetchWhatLacks(): Promise<void> {
  // It may be on its way: the welcome section asks for it too, unless it was skipped.
  await queueIsEmpty();
  if (!isLacking()) return;
  await bringNews();
  await queueIsEmpty();
  if (!isLacking()) takeBackEveryComplaint();
}

/** Whoever has nothing yet gets it as soon as the back end answers. */
export function useFirstFetch(): void {
  const fetch = () => background('first fetch', () => fetching.run(fetchWhatLacks));
  useEffect(fetch, []);
  useInterval(fetch, 10_000);
}
