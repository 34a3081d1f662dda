import { LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { signedInUser } from '../../../runtime/calls/session.ts';
import { today } from '../../../runtime/values/dateTime.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { findStore } from '../findStore.ts';
import { GetCurrentLocation } from '../location/GetCurrentLocation.ts';
import { GetNearestStoresForUser2 } from './nearestStores.ts';

/** A shopper who is nearer to a store, in metres, is taken to be in it: walls make positions inexact. */
const nearby = 200;

/** An app may stay open for weeks, and so a visit ends with the day. */
const thisVisit = () => `${signedInUser.peek()} ${today()}`;
let visitWithoutLocation = '';

/** The shopper goes on without location, and is asked for it again at the next visit. */
export function goWithoutLocation(): void {
  visitWithoutLocation = thisVisit();
}

/** The store that a scan belongs to: the nearest one, or the customer's own where no position is known. */
export async function FindNearestStore() {
  const { hasCurrentLocation } = await GetCurrentLocation();
  const own = await customersStoreId();
  const [nearest] = hasCurrentLocation ? await GetNearestStoresForUser2(1) : [await findStore(own)];
  const Store = nearest ?? LocalMapsStore2Rec();
  return {
    Store,
    IsDefault: Store.StoreId !== 0 && Store.StoreId === own,
    hasCurrentLocation,
    /** The shopper has to be told that the position is needed. */
    IsPopupLocation: !hasCurrentLocation && visitWithoutLocation !== thisVisit(),
    IsInStore: hasCurrentLocation && nearest !== undefined && Store.Distance <= nearby,
  };
}
