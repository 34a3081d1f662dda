import { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { dateTime, integer, list, text } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';

export const ServerDataSync_4_Stores = serverCall('Zivrana_Sync/ActionServerDataSync_4_Stores', {
  version: 'BAlweTDFIqRhI2fyw8CL3g',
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
