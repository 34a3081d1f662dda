import { boolean, decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A store as the synchronisation and the packaged store files deliver it. */
export const MobileSyncStoreStructRec = record('MobileSyncStoreStructRec', {
  StoreId: longInteger(),
  Code: text(),
  Street: text(),
  City: text(),
  Longitude: decimal(),
  Latitude: decimal(),
  /** Region codes of two levels. */
  L4: longInteger(),
  L6: longInteger(),
  /** False removes the store from the phone's lists. */
  IsActive: boolean(),
  /** City and street as the search compares them. The back end makes them. */
  StreetUpper: text(),
  CityUpper: text(),
});
export type MobileSyncStoreStructRec = RecordOf<typeof MobileSyncStoreStructRec>;
