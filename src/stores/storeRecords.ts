import { boolean, decimal, integer, longInteger, named, text } from '../runtime/fields.ts';
import { type RecordOf, record } from '../runtime/record.ts';
import { LocalMapsStore2Rec } from '../store/content/LocalMapsStore2.ts';

// Wherever a point is meant, a 0 in either of its degrees means that there is none.

export const LatLngRec = record('LatLngRec', {
  Lat: named('lat', decimal()),
  Lng: named('lng', decimal()),
});
export type LatLngRec = RecordOf<typeof LatLngRec>;

/** A store on the map; with the `Id` 0, the place where the shopper is. */
export const LeafletStoreRec = record('LeafletStoreRec', {
  Id: longInteger(),
  Longitude: decimal(),
  Latitude: decimal(),
});
export type LeafletStoreRec = RecordOf<typeof LeafletStoreRec>;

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

/** A store that a search has found. */
export const DecimalIntegerIntegerLocalMapsStore2Record = record(
  'DecimalIntegerIntegerLocalMapsStore2Record',
  {
    Distance: decimal(),
    /** How many of the words its town holds, and how many its street. */
    c1: integer(),
    s1: integer(),
    LocalMapsStore2: LocalMapsStore2Rec,
  },
);
