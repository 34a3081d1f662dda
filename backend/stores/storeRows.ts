import { MobileSyncStoreStructRec } from '../../src/model/stores/MobileSyncStoreStructRec.ts';
import { stores } from './stores.ts';

/** The number of a region: whole degrees of its latitude and of its longitude, or tenths of them. */
const region = (latitude: number, longitude: number, parts: number) =>
  Math.floor(latitude * parts) * 100 * parts + Math.floor(longitude * parts);

/** The stores as the phone gets them. */
export const storeRows: MobileSyncStoreStructRec[] = stores.map((store) =>
  MobileSyncStoreStructRec({
    StoreId: store.id,
    Code: store.code,
    Street: store.street,
    City: store.city,
    Latitude: store.latitude,
    Longitude: store.longitude,
    L4: region(store.latitude, store.longitude, 1),
    L6: region(store.latitude, store.longitude, 10),
    IsActive: store.isActive,
    StreetUpper: store.street.toLocaleUpperCase('pl'),
    CityUpper: store.city.toLocaleUpperCase('pl'),
  }),
);
