import { useRef } from 'preact/hooks';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { findOffer } from '../details/findOffer.ts';
import type { OfferRow } from '../details/OfferRow.ts';

/**
 * The offer that a page shows, from the first of the lists that holds it. It stays as it was found, whatever a
 * synchronisation does meanwhile: nobody loses what they are reading, nor sees its price change.
 */
export function useOffer(lists: () => (OfferTypePage | '')[], offer: Parameters<typeof findOffer>[1]) {
  const found = useRef<OfferRow>(undefined);
  return useData(async () => {
    for (const list of lists()) found.current ??= await findOffer(list, offer);
    return found.current;
  });
}
