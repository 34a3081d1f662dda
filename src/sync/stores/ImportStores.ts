import type { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import {
  AddMapStores,
  LocalMapsStore2,
  LocalMapsStore2Rec,
} from '../../phoneData/content/LocalMapsStore2.ts';
import { noDate } from '../../runtime/values/dateTime.ts';
import { turns } from '../../runtime/work/turns.ts';
import { storeVariables } from '../../stores/data/location/storeVariables.ts';

const { DefaultStoreNearestStores, OpeningHoursAskedOn } = storeVariables;

/** The packaged stores and the back end's may come at the same time. */
export const storesInTurn = turns();

/** Brings the stores up to date. None is deleted: one that has closed comes as inactive. */
export async function ImportStores(Stores: readonly MobileSyncStoreStructRec[]): Promise<void> {
  if (!Stores.length) return;
  const known = new Set((await LocalMapsStore2.rows({ limit: -1 })).map(({ StoreId }) => StoreId));
  const added = Stores.filter(({ StoreId }) => !known.has(StoreId));
  // These come without opening hours, so those on the phone stay.
  await LocalMapsStore2.changeEach(Stores);
  await AddMapStores(added.map((store) => LocalMapsStore2Rec(store)));
  if (added.length) OpeningHoursAskedOn.value = noDate;
  // Some may have opened or closed around the customer's own one.
  DefaultStoreNearestStores.value = [];
}
