import { useEffect } from 'preact/hooks';
import { walletFetch } from '../../card/wallet/walletFetch.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Fetching } from '../../sync/Fetching.tsx';
import { firstFetch, offersFetch } from '../../sync/firstFetch.ts';
import { takeBackEveryComplaint } from './complaints.ts';

/** Whether the phone lacks anything that the home section shows. */
const isMissing = () =>
  [
    firstFetch('SyncValidityCustomSettings'),
    ...Object.values(OfferTypePage).map(offersFetch),
    walletFetch(),
  ].some(Boolean);

/** Fetches what is missing as soon as the back end answers again, and removes the message about it then. */
export function HomeFetching() {
  const hasGaps = isMissing();
  useEffect(() => {
    if (!hasGaps) takeBackEveryComplaint();
  }, [hasGaps]);
  return hasGaps ? <Fetching isMissing={isMissing} /> : null;
}
