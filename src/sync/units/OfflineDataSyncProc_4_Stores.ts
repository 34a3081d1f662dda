import { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { addSeconds, noDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime, integer, list, text } from '../../runtime/values/fields.ts';
import { hasActiveStore } from '../../stores/data/hasActiveStore.ts';
import {
  SetDefaultLocation,
  SetDomainAddress,
  SetRangeCoordinates,
} from '../../stores/data/location/storeSettings.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { ImportStores, storesInTurn } from '../stores/ImportStores.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';

export const ServerDataSync_4_Stores = serverCall('Zivrana_Sync/ActionServerDataSync_4_Stores', {
  /** The back end may leave out the stores that have not changed since. */
  inputs: { LastSyncStore: dateTime() },
  outputs: {
    StoreList: list(MobileSyncStoreStructRec),
    Domain: text(),
    SyncValidityStores: integer(),
    /** Where the map opens when the phone does not know its position. */
    DefaultLocation: GeoLocationRec,
    CoordinatesMax: integer(5525),
    CoordinatesMin: integer(4814),
  },
});

const aDay = 24 * 3600;

const OfflineDataSync_4_Stores = syncUnit({
  validity: 'SyncValidityStores',
  table: LocalMapsStore2,
  async ask() {
    const last = Zivrana_Sync.LastSyncStore.peek();
    // A date in the future comes from a clock that was wrong: then all stores are asked for.
    const isKnown = last !== noDateTime && last <= now() && (await hasActiveStore());
    // A day earlier, since the phone's clock and time zone may differ from the back end's.
    return ServerDataSync_4_Stores({ LastSyncStore: isKnown ? addSeconds(last, -aDay) : noDateTime });
  },
  async write({ StoreList, Domain, DefaultLocation, CoordinatesMax, CoordinatesMin }) {
    await storesInTurn(() => ImportStores(StoreList));
    SetDomainAddress(Domain);
    SetRangeCoordinates(CoordinatesMax, CoordinatesMin);
    SetDefaultLocation(DefaultLocation.Latitude, DefaultLocation.Longitude);
  },
});

/** The stores that have changed, and what the store module needs to know. */
export const OfflineDataSyncProc_4_Stores = syncProcedure({
  semaphore: Zivrana.IsSemaphoreStores,
  run: OfflineDataSync_4_Stores,
});
