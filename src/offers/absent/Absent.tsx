import type { ComponentChildren } from 'preact';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Fetching, fetchMissing } from '../../sync/Fetching.tsx';
import { type Fetch, offersFetch } from '../../sync/firstFetch.ts';
import { requireConnection } from '../../sync/requireConnection.ts';
import { MissingOffers } from './MissingOffers.tsx';

interface AbsentProps {
  /** Where it was looked for. */
  list: OfferTypePage | '';
  /** How that list was doing then. */
  fetch: Fetch;
  /** Keeps the place of what is on its way. */
  placeholder: ComponentChildren;
  /** Says that there is none. */
  children: ComponentChildren;
}

/** Stands where the phone has nothing to show: it is on its way, or did not come, or there is none. */
export function Absent({ list, fetch, placeholder, children }: AbsentProps) {
  if (!fetch) return <>{children}</>;
  const isMissing = () => Boolean(offersFetch(list));
  const TryAgain = async () => {
    requireConnection();
    await fetchMissing(isMissing);
  };
  return (
    <>
      <Fetching isMissing={isMissing} />
      {fetch === 'awaited' ? placeholder : <MissingOffers TryAgain={TryAgain} />}
    </>
  );
}
