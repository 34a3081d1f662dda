import { longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A store as the back end keeps it. */
export const StoreRec = record('StoreRec', {
  Id: longInteger(),
  Code: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  /** Today's hours, "HH:mm". The same time twice means closed; only 00:00 to 00:00 means that it never closes. */
  OpeningTime: text(),
  ClosingTime: text(),
});
export type StoreRec = RecordOf<typeof StoreRec>;
