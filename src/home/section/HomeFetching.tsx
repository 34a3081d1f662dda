import { useEffect } from 'preact/hooks';
import { walletFetch } from '../../card/wallet/walletFetch.ts';
import { Fetching } from '../../sync/Fetching.tsx';
import { firstFetch, offersFetch } from '../../sync/firstFetch.ts';
import { takeBackEveryComplaint } from './complaints.ts';

/** How everything is doing that the home section shows, as far as the phone lacks it. */
export const homeFetches = () => ({
  settings: firstFetch('SyncValidityCustomSettings'),
  J4y: offersFetch('J4y'),
  Qorm: offersFetch('Qorm'),
  Carousel: offersFetch('Carousel'),
  Leaflet: offersFetch('Leaflet'),
  wallet: walletFetch(),
});

const isLacking = () => Object.values(homeFetches()).some(Boolean);

/** Whoever lacks something gets it when the back end answers again, and hears no more complaints then. */
export function HomeFetching() {
  const lacks = isLacking();
  useEffect(() => {
    if (!lacks) takeBackEveryComplaint();
  }, [lacks]);
  return lacks ? <Fetching isLacking={isLacking} /> : null;
}
