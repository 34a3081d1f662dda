import { noDateTime } from '../../runtime/values/dateTime.ts';
import { hasActiveStore } from '../../stores/data/hasActiveStore.ts';
import { TriggerOfflineDataSync } from '../queue/syncQueue.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';
import { ImportStoresFromFile } from './ImportStoresFromFile.ts';

/** Fetches the stores when the phone has none, also before the sign-in. */
export async function ChecksMapStoreDateIfLoad(): Promise<void> {
  if (await hasActiveStore()) return;
  Zivrana_Sync.LastSyncStore.value = noDateTime;
  TriggerOfflineDataSync('Store');
  await ImportStoresFromFile();
}
