import { LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { findStore } from '../findStore.ts';
import { GetCurrentLocation } from '../location/GetCurrentLocation.ts';
import { GetIsLocalizationPermissionRejected, NativeLocation_dev } from '../location/permissionMemory.ts';
import { GetNearestStoresForUser2 } from './nearestStores.ts';

/** A shopper who is nearer to a store, in metres, is taken to be in it: walls make positions inexact. */
const nearby = 200;

/** The store that a scan belongs to: the nearest one, or the customer's own where no position is known. */
export async function FindNearestStore() {
  const { hasCurrentLocation } = await GetCurrentLocation();
  const own = await customersStoreId();
  const [nearest] = hasCurrentLocation ? await GetNearestStoresForUser2(1) : [await findStore(own)];
  const Store = nearest ?? LocalMapsStore2Rec();
  return {
    Store,
    IsDefault: Store.StoreId !== 0 && Store.StoreId === own,
    /** The shopper has to be told that the position is needed. */
    IsPopupLocation: !hasCurrentLocation,
    /** The position is switched on and allowed, but the phone has not found it in time. */
    isFindable:
      !hasCurrentLocation &&
      !GetIsLocalizationPermissionRejected() &&
      (await NativeLocation_dev()).IsNativePluginInstalled,
    IsInStore: hasCurrentLocation && nearest !== undefined && Store.Distance <= nearby,
  };
}
