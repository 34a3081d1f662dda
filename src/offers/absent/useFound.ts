import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { offersFetch } from '../../sync/firstFetch.ts';

/**
 * What the phone finds in a list of offers, and how the list is doing in case that it is nothing. Both change at once:
 * else a page would say for a moment that there is nothing, between the placeholders and the offers.
 */
export const useFound = <T>(list: OfferTypePage | '', find: () => Promise<T>, inputs?: readonly unknown[]) =>
  useData(
    async () => {
      const fetch = offersFetch(list);
      return { found: await find(), fetch };
    },
    { inputs: [list, ...(inputs ?? [])] },
  );
