import type { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../store/content/LocalMapsStore2.ts';

/** Writes each store whole under its id. None is deleted: one that has closed comes as inactive. */
export const ImportStores = (Stores: readonly MobileSyncStoreStructRec[]) =>
  AddMapStores(Stores.map((store) => LocalMapsStore2Rec(store)));

/** The stores that the phone does not hold as the back end has them. */
export function Check_MobileSyncStore_UpdateLocalRecords(
  Local_StoreList: readonly MobileSyncStoreStructRec[],
  Server_StoreList: readonly MobileSyncStoreStructRec[],
): MobileSyncStoreStructRec[] {
  const known = new Set(Local_StoreList.map((store) => JSON.stringify(store)));
  return Server_StoreList.filter((store) => !known.has(JSON.stringify(store)));
}
