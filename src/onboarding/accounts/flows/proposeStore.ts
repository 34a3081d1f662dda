import { GetCurrentLocation } from '../../../stores/data/location/GetCurrentLocation.ts';
import { GetClosestStores } from '../../../stores/data/nearest/nearestStores.ts';

/**
 * The id of the nearest store; 0 when the phone does not tell where it is. The remembered place does not count: it may
 * be the store of the phone's former customer.
 */
export async function proposeStore(): Promise<number> {
  const { Latitude, Longtitude: Longitude, hasCurrentLocation } = await GetCurrentLocation();
  if (!hasCurrentLocation) return 0;
  const [nearest] = await GetClosestStores({ Latitude, Longitude }, 1);
  return nearest?.StoreId ?? 0;
}
