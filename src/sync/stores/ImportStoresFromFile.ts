import { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { list } from '../../runtime/values/fields.ts';
import { settings } from '../../settings/settings.ts';
import { hasActiveStore } from '../../stores/data/hasActiveStore.ts';
import { ImportStores, storesInTurn } from './ImportStores.ts';

/** Takes the packaged stores over. They are older than anything that the back end has sent. */
export async function ImportStoresFromFile(): Promise<void> {
  if (await hasActiveStore()) return;
  const response = await fetch(settings.storeFile);
  const stores = response.ok ? list(MobileSyncStoreStructRec).parse(await response.json()) : undefined;
  if (!stores?.length) return;
  await storesInTurn(async () => {
    // Meanwhile the back end may have sent newer ones, which it does not send again.
    if (await hasActiveStore()) return;
    await ImportStores(stores);
    Zivrana.IsStoreFileUploaded.value = true;
  });
}
