import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** The stock of one product in one store. */
export const StockAvailableForStoreRec = record('StockAvailableForStoreRec', {
  /** City and street. */
  Name: text(),
  Count: integer(),
  /** Between the store and the shopper, in metres. */
  Distance: integer(),
  CountItems: integer(),
  Code: text(),
  /** The customer's own store. */
  IsDefault: boolean(),
  StoreDescriptionHeader: text('False'),
});
export type StockAvailableForStoreRec = RecordOf<typeof StockAvailableForStoreRec>;
