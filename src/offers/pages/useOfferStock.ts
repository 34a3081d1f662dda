import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { findStore } from '../../stores/data/findStore.ts';
import { storesToAsk } from '../stock/storesToAsk.ts';
import { GetStockInfoForStores } from './offerPageCalls.ts';

interface Offer {
  SppId: number;
  Type: OfferTypePage | '';
}

/** Undefined without a connection or a store of the customer's own. */
async function askForStock({ SppId, Type }: Offer) {
  if (!isOnline.value) return undefined;
  const own = await findStore((await GetLocalCustomer())?.StoreId ?? 0);
  if (!own) return undefined;
  const { StockList } = await GetStockInfoForStores({ SppId, Type, ...(await storesToAsk(own)) });
  return {
    own: StockList.findLast(({ IsDefault }) => IsDefault),
    others: StockList.filter(({ IsDefault }) => !IsDefault),
  };
}

/** How much of an offer's product the stores have. The page shows the offer without it when nobody answers. */
export const useOfferStock = (offer: Offer) => useData(() => askForStock(offer), { isOptional: true });
