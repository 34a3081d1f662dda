import { boolean, decimal, integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A store on the map; with the `Id` 0, the place where the shopper is. */
export const LeafletStoreRec = record('LeafletStoreRec', {
  Id: longInteger(),
  Longitude: decimal(),
  Latitude: decimal(),
});
export type LeafletStoreRec = RecordOf<typeof LeafletStoreRec>;

/** With the name that is read out. */
export type StoreMarker = LeafletStoreRec & { Name: string };

/** A row of the store list. */
export const StoreListItemRec = record('StoreListItemRec', {
  Id: longInteger(),
  Code: text('0000'),
  Name: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  DisplayName: text(),
  /** In metres; 0 when it is not known. */
  Distance: integer(),
  /** The customer's own store. */
  IsDefault: boolean(),
  Longitude: decimal(),
  Latitude: decimal(),
});
export type StoreListItemRec = RecordOf<typeof StoreListItemRec>;

/** A point on the map, in degrees. */
export const DecimalDecimalRecord = record('DecimalDecimalRecord', { lat: decimal(), lon: decimal() });
export type DecimalDecimalRecord = RecordOf<typeof DecimalDecimalRecord>;
