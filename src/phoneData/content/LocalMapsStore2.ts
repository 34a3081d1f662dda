import { table } from '../../runtime/database/table.ts';
import { boolean, integer, longInteger, rounded, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

const storeColumns = {
  StoreId: longInteger(),
  Code: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  /** Empty when the hours are not known, which is not the same as closed. */
  OpeningTime: text(),
  ClosingTime: text(),
  Longitude: rounded(5),
  Latitude: rounded(5),
  /** In metres. */
  Distance: integer(),
  DefaultStoreDistance: integer(),
  /** Region codes of two levels. */
  L4: longInteger(),
  L6: longInteger(),
  IsActive: boolean(),
};

export const LocalMapsStore2Rec = record('LocalMapsStore2Rec', {
  ...storeColumns,
  StreetUpper: text(),
  CityUpper: text(),
});
export type LocalMapsStore2Rec = RecordOf<typeof LocalMapsStore2Rec>;

/** The chain's stores, those out of service included. They stay when the customer leaves. */
export const LocalMapsStore2 = table('LocalMapsStore2', {
  physicalName: 'OSUSR_gum_LocalMapsStore21',
  record: LocalMapsStore2Rec,
  belongsTo: 'phone',
  key: 'StoreId',
});

export const AddMapStores = (stores: readonly LocalMapsStore2Rec[]) =>
  LocalMapsStore2.createOrUpdateAll(stores);

/** The table that held the stores before. Nothing fills it any more. */
export const LocalMapsStore = table('LocalMapsStore', {
  physicalName: 'OSUSR_gum_LocalMapsStore',
  belongsTo: 'phone',
  record: record('LocalMapsStoreRec', {
    Id: longInteger(),
    ...storeColumns,
    Longitude: rounded(8),
    Latitude: rounded(8),
  }),
});
