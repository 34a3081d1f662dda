import { GetLocationFromClientVar } from '../../../stores/data/location/rememberedPosition.ts';
import { GetNearestStoresForUser2, isKnown } from '../../../stores/data/nearest/nearestStores.ts';

/** The id of the nearest store, when the phone has told where it is; else 0. */
export async function proposeStore(): Promise<number> {
  const { Latitude, Longtitude: Longitude } = GetLocationFromClientVar();
  if (!isKnown({ Latitude, Longitude })) return 0;
  const [nearest] = await GetNearestStoresForUser2(1);
  return nearest?.StoreId ?? 0;
}
