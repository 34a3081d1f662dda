import { isOnline } from '../../platform/network.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { refreshOpeningHours } from '../../stores/data/hours/refreshOpeningHours.ts';
import { GetNearestStoresForUser2 } from '../../stores/data/nearest/nearestStores.ts';
import { GetNearestStoresForDefaultStore } from '../../stores/data/nearest/neighbourStores.ts';

/** Prepares what the stores' screens need, so that they open without a connection too. */
export async function OfflineDataSyncProc_9_NearestStores(): Promise<void> {
  if (isOnline.peek()) await tolerate('opening hours', refreshOpeningHours);
  await GetNearestStoresForUser2(5);
  await GetNearestStoresForDefaultStore();
}
