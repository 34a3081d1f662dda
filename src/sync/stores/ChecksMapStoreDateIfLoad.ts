import { noDateTime } from '../../runtime/values/dateTime.ts';
import { hasActiveStore } from '../../stores/data/hasActiveStore.ts';
import { TriggerOfflineDataSync } from '../queue/syncQueue.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';
import { ImportStoresFromFile } from './ImportStoresFromFile.ts';

/** Sees to it that the phone knows the stores, also before anybody has signed in. */
export async function ChecksMapStoreDateIfLoad(): Promise<void> {
  if (await hasActiveStore()) return;
  Zivrana_Sync.LastSyncStore.value = noDateTime;
  TriggerOfflineDataSync('Store');
  await ImportStoresFromFile();
}
