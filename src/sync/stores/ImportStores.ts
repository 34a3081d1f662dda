import type { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { NullDate } from '../../runtime/values/dateTime.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../store/content/LocalMapsStore2.ts';
import { storeVariables } from '../../stores/data/location/storeVariables.ts';

/** Writes each store whole under its id. None is deleted: one that has closed comes as inactive. */
export async function ImportStores(Stores: readonly MobileSyncStoreStructRec[]): Promise<void> {
  await AddMapStores(Stores.map((store) => LocalMapsStore2Rec(store)));
  // They have come without today's hours.
  if (Stores.length) storeVariables.OpeningHoursDate.value = NullDate;
}
