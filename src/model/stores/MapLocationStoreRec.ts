import { decimal, integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A store as the map shows it, and as the store chooser hands it over. */
export const MapLocationStoreRec = record('MapLocationStoreRec', {
  StoreId: longInteger(),
  Code: text(),
  Name: text(),
  Street: text(),
  City: text(),
  ZipCode: text(),
  /** In metres from the shopper; 0 when that is not known. */
  Distance: integer(),
  OpeningTime: text(),
  ClosingTime: text(),
  Latitude: decimal(),
  Longitude: decimal(),
});
export type MapLocationStoreRec = RecordOf<typeof MapLocationStoreRec>;
