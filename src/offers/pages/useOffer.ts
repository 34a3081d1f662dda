import { useRef } from 'preact/hooks';
import { useData } from '../../runtime/calls/useData.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { isOver } from '../details/isOver.ts';
import type { OfferRow } from '../details/OfferRow.ts';

/**
 * The offer that a page shows; null when there is none. Until it is over it stays as it was found, whatever a
 * synchronisation does meanwhile: nobody loses what they are reading, nor sees its price change.
 */
export function useOffer(find: () => Promise<OfferRow | undefined>) {
  const found = useRef<OfferRow>(undefined);
  return useData(async () => {
    // Read before the first wait, so that midnight asks again.
    currentDay.value;
    if (!found.current || isOver(found.current)) found.current = await find();
    return found.current ?? null;
  });
}
