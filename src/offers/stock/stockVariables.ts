import { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';

/** The part of every question about stock that names the stores and the shopper's position. */
export const stockVariables = {
  StockNearestStoresList: list(LocalMapsStore2Rec),
  /** Their codes, in the order in which they are to be answered. */
  StockNearestStoresCodeList: text(),
  CurrentLocation: GeoLocationRec,
  IsCurrentLocalization: boolean(),
};

export const stockOutputs = { StockList: list(StockAvailableForStoreRec) };
