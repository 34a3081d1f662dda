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
  /** A store leaves the phone's lists by coming once more with False. */
  IsActive: boolean(),
  /** What the search compares with. The phone does not make it. */
  StreetUpper: text(),
  CityUpper: text(),
});
export type MobileSyncStoreStructRec = RecordOf<typeof MobileSyncStoreStructRec>;
