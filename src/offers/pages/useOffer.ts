import { useRef } from 'preact/hooks';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { findOffer } from '../details/findOffer.ts';
import type { OfferRow } from '../details/OfferRow.ts';

/**
 * The offer that a page shows. It stays when a synchronisation takes it out of its list meanwhile: nobody
 * loses what they are reading.
 */
export function useOffer(list: () => OfferTypePage | '', offer: Parameters<typeof findOffer>[1]) {
  const last = useRef<OfferRow>(undefined);
  return useData(async () => {
    last.current = (await findOffer(list(), offer)) ?? last.current;
    return last.current;
  });
}
