import { untracked } from '@preact/signals-core';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { GetCurrentLocation } from '../../stores/data/location/GetCurrentLocation.ts';
import { PrepareStoreForStockChecker } from './PrepareStoreForStockChecker.ts';

/**
 * Around a store and the shopper: what a question about stock says of them. It is not asked again because the phone
 * has refused to tell its position meanwhile.
 */
export async function storesToAsk(ScannedStore: LocalMapsStore2Rec) {
  LocalMapsStore2.follow();
  const {
    Latitude,
    Longtitude,
    hasCurrentLocation: IsCurrentLocalization,
  } = await untracked(GetCurrentLocation);
  const place = { CurrentLocation: { Latitude, Longitude: Longtitude }, IsCurrentLocalization };
  const { StoreCodeList } = await PrepareStoreForStockChecker({ ...place, ScannedStore });
  return { ...place, StockNearestStoresCodeList: StoreCodeList };
}
