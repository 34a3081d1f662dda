import type { ComponentChildren } from 'preact';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { Fetching, fetchOnDemand } from '../../sync/Fetching.tsx';
import { type Fetch, offersFetch } from '../../sync/firstFetch.ts';
import { MissingOffers } from './MissingOffers.tsx';

interface AbsentProps {
  /** The list that has nothing to show. */
  list: OfferTypePage | '';
  /** Whether it was on its way when it was read. */
  fetch: Fetch;
  /** Shown while the list is on its way. */
  placeholder: ComponentChildren;
  /** Shown when there is nothing to wait for. */
  children: ComponentChildren;
}

/** Shown in place of offers that the phone does not have. Gets them as soon as the back end answers. */
export function Absent({ list, fetch, placeholder, children }: AbsentProps) {
  if (!fetch) return <>{children}</>;
  const isMissing = () => Boolean(offersFetch(list));
  return (
    <>
      <Fetching isMissing={isMissing} />
      {fetch === 'awaited' ? placeholder : <MissingOffers tryAgain={() => fetchOnDemand(isMissing)} />}
    </>
  );
}
