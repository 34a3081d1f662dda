import { untracked } from '@preact/signals-core';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { GetCurrentLocation } from '../../stores/data/location/GetCurrentLocation.ts';
import { PrepareStoreForStockChecker } from './PrepareStoreForStockChecker.ts';

/**
 * The part of a question about stock that names the stores and the shopper's position. The position is not followed: a
 * refusal to tell it would ask the question again.
 */
export async function storesToAsk(ScannedStore: LocalMapsStore2Rec) {
  LocalMapsStore2.follow();
  const {
    Latitude,
    Longtitude,
    hasCurrentLocation: IsCurrentLocalization,
  } = await untracked(GetCurrentLocation);
  const place = { CurrentLocation: { Latitude, Longitude: Longtitude }, IsCurrentLocalization };
  const { StockList, StoreCodeList } = await PrepareStoreForStockChecker({ ...place, ScannedStore });
  return { ...place, StockNearestStoresList: StockList, StockNearestStoresCodeList: StoreCodeList };
}
