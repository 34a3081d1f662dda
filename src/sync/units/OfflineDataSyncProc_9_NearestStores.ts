import { isOnline } from '../../platform/network.ts';
import { tolerate } from '../../runtime/failures.ts';
import { refreshOpeningHours } from '../../stores/hours/refreshOpeningHours.ts';
import { GetNearestStoresForUser2 } from '../../stores/nearest/nearestStores.ts';
import { GetNearestStoresForDefaultStore } from '../../stores/nearest/neighbourStores.ts';

/** Prepares what the stores' screens need, so that they open without a connection too. */
export async function OfflineDataSyncProc_9_NearestStores(): Promise<void> {
  if (isOnline.peek()) await tolerate('opening hours', refreshOpeningHours);
  await GetNearestStoresForUser2(5);
  await GetNearestStoresForDefaultStore();
}
