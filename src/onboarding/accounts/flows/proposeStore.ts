import { GetCurrentLocation } from '../../../stores/data/location/GetCurrentLocation.ts';
import { GetClosestStores } from '../../../stores/data/nearest/nearestStores.ts';

/**
 * The id of the nearest store, when the phone tells where it is; else 0. The place that the app remembers may be the
 * store of somebody who was asked to sign in again.
 */
export async function proposeStore(): Promise<number> {
  const { Latitude, Longtitude: Longitude, hasCurrentLocation } = await GetCurrentLocation();
  if (!hasCurrentLocation) return 0;
  const { ClosestStores } = await GetClosestStores({ Max: 1, Location: { Latitude, Longitude } });
  return ClosestStores[0]?.StoreId ?? 0;
}
