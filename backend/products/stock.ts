import { StockAvailableForStoreRec } from '../../src/model/offers/StockAvailableForStoreRec.ts';
import type { GeoLocationRec } from '../../src/model/stores/GeoLocationRec.ts';
import { CalculateDistance } from '../../src/stores/data/nearest/CalculateDistance.ts';
import { type Store, stores } from '../stores/stores.ts';
import type { Product } from './Product.ts';

/** A product is sold out in one of so many stores. */
const soldOutIn = 6;

/** How much of a product a store has. The answer is always the same. */
function amountIn(store: Store, { id }: Product): number {
  const chance = (store.id * 7 + id * 13) % 97;
  return chance % soldOutIn === 0 ? 0 : 3 + (chance % 40);
}

interface Question {
  StockNearestStoresCodeList: string;
  CurrentLocation: GeoLocationRec;
  IsCurrentLocalization: boolean;
}

/** The customer's row and their own store's, as the phone has found them. */
interface Own {
  List: { LocalMapsStore2: { StoreId: number } }[];
}

/** One row a store, in the order of the codes. */
export function stockOf(product: Product | undefined, question: Question, { List: [own] }: Own) {
  if (!product || !own) return [];
  const { StockNearestStoresCodeList, CurrentLocation, IsCurrentLocalization } = question;
  const shopper = { lat: CurrentLocation.Latitude, lon: CurrentLocation.Longitude };
  return StockNearestStoresCodeList.split(',').flatMap((code) => {
    const store = stores.find((one) => one.code === code);
    if (!store) return [];
    const Count = amountIn(store, product);
    const place = { lat: store.latitude, lon: store.longitude };
    return StockAvailableForStoreRec({
      Name: `${store.city}, ${store.street}`,
      Code: code,
      IsDefault: store.id === own.LocalMapsStore2.StoreId,
      Count,
      CountItems: product.size === 'kg' ? 0 : Count,
      Distance: IsCurrentLocalization ? CalculateDistance(shopper, place) : 0,
    });
  });
}
