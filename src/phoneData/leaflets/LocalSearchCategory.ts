import { table } from '../../runtime/database/table.ts';
import { integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalSearchCategoryRec = record('LocalSearchCategoryRec', {
  Id: longInteger(),
  /** The category's own id, which the offers carry. */
  SearchCategoryId: longInteger(),
  Label: text(),
  /** Of the chip while it is selected. */
  BackgroundColor: text(),
  TextColor: text(),
  Order: integer(),
});
export type LocalSearchCategoryRec = RecordOf<typeof LocalSearchCategoryRec>;

/** The categories by which leaflet offers are searched, in the customer's language. */
export const LocalSearchCategory = table('LocalSearchCategory', {
  physicalName: 'OSUSR_36c_LocalSearchCategory',
  record: LocalSearchCategoryRec,
  belongsTo: 'phone',
});
