import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { offersFetch } from '../../sync/firstFetch.ts';

/**
 * Reads offers, together with whether their list is still on its way. If the two changed one after the other, a page would
 * say for a moment that there are no offers.
 */
export const useFound = <T>(list: OfferTypePage | '', find: () => Promise<T>, inputs?: readonly unknown[]) =>
  useData(
    async () => {
      const fetch = offersFetch(list);
      return { found: await find(), fetch };
    },
    { inputs: [list, ...(inputs ?? [])] },
  );
