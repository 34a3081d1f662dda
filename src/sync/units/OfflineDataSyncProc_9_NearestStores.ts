import {
  GetNearestStoresForDefaultStore,
  GetNearestStoresForUser2,
} from '../../stores/nearest/nearestStores.ts';

/** Finds the stores around the phone and around the customer's own one before a screen needs them. */
export async function OfflineDataSyncProc_9_NearestStores(): Promise<void> {
  await GetNearestStoresForUser2(5);
  await GetNearestStoresForDefaultStore();
}
