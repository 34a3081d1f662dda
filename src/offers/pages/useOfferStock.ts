import type { ReadonlySignal } from '@preact/signals';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { customersStoreId } from '../../stores/data/customersStoreId.ts';
import type { OfferRow } from '../details/OfferRow.ts';
import { storesToAsk } from '../stock/storesToAsk.ts';
import { GetStockInfoForStores } from './offerPageCalls.ts';

/** Undefined without a connection or a store of the customer's own. */
async function askForStock({ SppId, SapIndex = '' }: OfferRow, Type: OfferTypePage | '') {
  // On a new phone the stores may arrive after the page has opened.
  LocalMapsStore2.follow();
  // Also a store that is out of service: the stores around it may have the product.
  const own = await LocalMapsStore2.get(await customersStoreId());
  if (!own.StoreId) return undefined;
  const question = { SppId, Type, Product: { SapIndex }, ...(await storesToAsk(own)) };
  const { StockList } = await GetStockInfoForStores(question);
  return {
    own: own.IsActive ? StockList.findLast(({ IsDefault }) => IsDefault) : undefined,
    others: StockList.filter(({ IsDefault }) => !IsDefault),
  };
}

/** How much of an offer's product the stores have. Without an answer the page shows the offer alone. */
export const useOfferStock = (offer: ReadonlySignal<OfferRow | null | undefined>, Type: OfferTypePage | '') =>
  useData(async () => (offer.value && isOnline.value ? askForStock(offer.value, Type) : undefined), {
    isOptional: true,
  });
