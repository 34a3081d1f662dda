import { createModel, signal } from '@preact/signals-core';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { distanceBetween, GetClosestStores, isKnown } from '../data/nearest/nearestStores.ts';
import { GetNearestStoresForDefaultStore } from '../data/nearest/neighbourStores.ts';
import { LeafletStoreRec, type StoreMarker } from '../data/storeRecords.ts';
import { storeName } from '../storeName.ts';

const storesAtFirst = 20;
const mostStores = 5000;
/** From so many metres on, a move of the map brings all stores. */
const farAway = 10_000;

/** Which stores stand on the map: at first some around its start, and all of them when the shopper looks further. */
export const StoreMarkers = createModel(() => {
  const LeafletStoresList = signal<readonly StoreMarker[]>([]);
  let CurrentMapCenter: GeoLocationRec | undefined;
  let hasAll = false;

  const RefreshMarkers = (Stores: readonly LocalMapsStore2Rec[]) => {
    LeafletStoresList.value = Stores.filter(isKnown).map((store) => ({
      ...LeafletStoreRec({ ...store, Id: store.StoreId }),
      Name: storeName(store),
    }));
  };

  const showAll = async () => {
    if (hasAll) return;
    hasAll = true;
    RefreshMarkers(await LocalMapsStore2.rows({ where: { IsActive: true }, limit: mostStores }));
  };

  const OnMapReady = async (start: GeoLocationRec) => {
    CurrentMapCenter = start;
    const stores = (await GetLocalCustomer())
      ? await GetNearestStoresForDefaultStore()
      : await GetClosestStores(start, storesAtFirst);
    if (!stores.length) await showAll();
    else if (!hasAll) RefreshMarkers(stores);
  };

  const OnCameraMovedHandler = async (Location: GeoLocationRec) => {
    if (CurrentMapCenter && distanceBetween(Location, CurrentMapCenter) > farAway) await showAll();
  };

  /** Adds a store that the map goes to. */
  const include = async (StoreId: number) => {
    if (!LeafletStoresList.peek().some(({ Id }) => Id === StoreId)) await showAll();
  };

  return { LeafletStoresList, OnMapReady, OnCameraMovedHandler, OnZoomOutHandler: showAll, include };
});
