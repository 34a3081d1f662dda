import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { GetClosestStores } from '../../stores/data/nearest/nearestStores.ts';

/** So many other stores are asked about. */
const mostOthers = 5;

interface Question {
  CurrentLocation: GeoLocationRec;
  /** Whether `CurrentLocation` is a real reading. */
  IsCurrentLocalization: boolean;
  /** The store that the question is about; it comes first in the answer. */
  ScannedStore: LocalMapsStore2Rec;
}

/** Picks the stores whose stock is asked for: this one and the nearest others, or none if there is no such store. */
export async function PrepareStoreForStockChecker(question: Question) {
  const { ScannedStore, IsCurrentLocalization, CurrentLocation } = question;
  if (!ScannedStore.StoreId) return { StockList: [], StoreCodeList: '' };
  const Location = IsCurrentLocalization ? CurrentLocation : ScannedStore;
  const closest = await GetClosestStores(Location, mostOthers + 1);
  const around = closest.filter(({ StoreId }) => StoreId !== ScannedStore.StoreId);
  const StockList = [ScannedStore, ...around.slice(0, mostOthers)];
  return { StockList, StoreCodeList: StockList.map(({ Code }) => Code).join(',') };
}
