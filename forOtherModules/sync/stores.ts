import { MobileSyncStoreStructRec } from '../../src/model/stores/MobileSyncStoreStructRec.ts';
import { binary, list, readField } from '../../src/runtime/values/fields.ts';
import { ImportStores, storesInTurn } from '../../src/sync/stores/ImportStores.ts';

type Stores = readonly MobileSyncStoreStructRec[];

/** Which of the received stores are new to the phone, or have changed. */
export function Check_MobileSyncStore_UpdateLocalRecords(Local_StoreList: Stores, Server_StoreList: Stores) {
  const textOf = (store: MobileSyncStoreStructRec) => JSON.stringify(MobileSyncStoreStructRec.toJson(store));
  const known = new Set(Local_StoreList.map(textOf));
  return Server_StoreList.filter((store) => !known.has(textOf(store)));
}

/** Takes over the stores of a packaged file, which comes as Base64. The empty text brings none. */
export async function ImportStoresFromFile2(file: string): Promise<void> {
  if (!file) return;
  const stores = JSON.parse(new TextDecoder().decode(readField(binary(), file)));
  await storesInTurn(() => ImportStores(readField(list(MobileSyncStoreStructRec), stores)));
}
