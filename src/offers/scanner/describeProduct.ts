import { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { CalculateDistance } from '../../stores/data/nearest/CalculateDistance.ts';
import { storeName } from '../../stores/storeName.ts';
import { type MobileProductRec, PriceCheckerProductRec, type PriceCheckStructRec } from './productRecords.ts';

interface Answers {
  price: PriceCheckStructRec;
  info?: MobileProductRec | undefined;
  store?: LocalMapsStore2Rec | undefined;
  isOwn?: boolean;
  /** The first row is the scanned store, whatever name or code it has. */
  stock?:
    | {
        StockList: StockAvailableForStoreRec[];
        CurrentLocation: GeoLocationRec;
        IsCurrentLocalization: boolean;
      }
    | undefined;
  StoreDescriptionHeader?: string | undefined;
}

function describeStore({ store, isOwn, stock, StoreDescriptionHeader }: Answers) {
  if (!store) return StockAvailableForStoreRec();
  const [own] = stock?.StockList ?? [];
  const place = { lat: store.Latitude, lon: store.Longitude };
  const shopper = stock?.IsCurrentLocalization && {
    lat: stock.CurrentLocation.Latitude,
    lon: stock.CurrentLocation.Longitude,
  };
  return StockAvailableForStoreRec({
    Name: storeName(store),
    Code: store.Code,
    IsDefault: isOwn,
    // Without a position the distance would be measured from latitude 0, longitude 0.
    Distance: shopper ? CalculateDistance(place, shopper) : store.Distance,
    Count: own?.Count,
    CountItems: own?.CountItems,
    StoreDescriptionHeader,
  });
}

/** Combines the answers about a scanned product that have arrived so far. */
export const describeProduct = (answers: Answers): PriceCheckerProductRec =>
  PriceCheckerProductRec({
    ...answers.price,
    Name: answers.price.ProductName,
    ProductUrl: answers.info?.ImageURL,
    BackgroundColor: answers.info?.ImageBackgroundColor,
    MarketingdescriptionPIM: answers.info?.MarketingDescription,
    Compositions: answers.info?.ProductComposition,
    Allergens: answers.info?.Allergens,
    IsNovelty: answers.info?.IsNovelty,
    DefaultStore: describeStore(answers),
    StockList: answers.stock?.StockList.slice(1),
  });
