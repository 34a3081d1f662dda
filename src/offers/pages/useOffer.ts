import { useMemo } from 'preact/hooks';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { useFound } from '../absent/useFound.ts';
import type { OfferRow } from '../details/OfferRow.ts';
import { isOver } from '../details/period.ts';

/**
 * The offer that a page shows, or null when there is none. Once found it stays as it is until it is over or the inputs
 * change: a synchronisation neither removes what the shopper is reading nor changes its price.
 */
export function useOffer(
  list: OfferTypePage | '',
  find: () => Promise<OfferRow | undefined>,
  inputs: readonly unknown[] = [],
) {
  const shown = useMemo<{ offer?: OfferRow | undefined }>(() => ({}), inputs);
  return useFound(
    list,
    async () => {
      // Read before the first wait, so that midnight asks again.
      currentDay.value;
      if (!shown.offer || isOver(shown.offer)) shown.offer = await find();
      return shown.offer ?? null;
    },
    inputs,
  );
}
