import { batch, createModel, signal } from '@preact/signals-core';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import { say } from '../../runtime/work/feedback.ts';
import { findStore } from '../data/findStore.ts';
import { forgetRefusal } from '../data/location/permissionMemory.ts';
import { readPosition } from '../data/location/readPosition.ts';
import { isKnown, presumedPlace } from '../data/nearest/nearestStores.ts';
import { LeafletStoreRec } from '../data/storeRecords.ts';
import { storeName } from '../storeName.ts';
import { StoreMarkers } from './StoreMarkers.ts';

const t = texts({
  'pl-PL': {
    nowhere: 'Nie znamy Twojej lokalizacji. Możesz na nią pozwolić w ustawieniach aplikacji i telefonu.',
  },
  'en-001': {
    nowhere:
      'We do not know where you are. You can share your location in the settings of the app and your phone.',
  },
});

/** The shopper asks for it now, and may have allowed it in the phone's settings since an earlier refusal. */
function askForPosition() {
  forgetRefusal();
  return readPosition();
}

/** The state of the store map: its stores, the place that it goes to, and the store whose details lie over it. */
export const MapOfStores = createModel(() => {
  const markers = new StoreMarkers();
  /** Where the map opens. Undefined until that is known. */
  const start = signal<GeoLocationRec>();
  /** Every new value sends the map there. */
  const GoToLeafletStoreLocal = signal<LeafletStoreRec>();
  const StoreLocation = signal(MapLocationStoreRec());
  const ShowPane = signal(false);

  const StoreOnClick = async (StoreId: number, showsPane: boolean) => {
    const store = await findStore(StoreId);
    if (!store) return;
    batch(() => {
      StoreLocation.value = MapLocationStoreRec({ ...store, Name: storeName(store) });
      GoToLeafletStoreLocal.value = LeafletStoreRec({ ...store, Id: StoreId });
      ShowPane.value = showsPane;
    });
    await markers.include(StoreId);
  };

  /** Shows a store. The first one is where the map opens; without one it opens where the shopper is. */
  const showStore = async (StoreId: number, showsPane: boolean) => {
    if (!start.peek()) {
      const store = await findStore(StoreId);
      start.value = store && isKnown(store) ? store : presumedPlace();
      await markers.OnMapReady(start.value);
    }
    await StoreOnClick(StoreId, showsPane);
  };

  const hidePane = () => {
    ShowPane.value = false;
  };

  /** Leads to where the phone is. */
  const MapsOnMyLocationButtonClick = async (CurrentLocation?: GeoLocationRec | null) => {
    hidePane();
    const before = GoToLeafletStoreLocal.peek();
    const position = CurrentLocation ?? (await askForPosition());
    // The shopper has gone on to another store meanwhile.
    if (before && before !== GoToLeafletStoreLocal.peek()) return;
    if (position) GoToLeafletStoreLocal.value = LeafletStoreRec(position);
    else return say(t.nowhere);
  };

  return {
    markers,
    start,
    GoToLeafletStoreLocal,
    StoreLocation,
    ShowPane,
    StoreOnClick,
    showStore,
    hidePane,
    MapsOnMyLocationButtonClick,
  };
});
