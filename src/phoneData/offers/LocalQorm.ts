import { table } from '../../runtime/database/table.ts';
import { decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { offerColumns } from './offerColumns.ts';

export const LocalQormRec = record('LocalQormRec', {
  ...offerColumns,
  /** What the reports call the offer. */
  QormId: longInteger(),
  LeafletWeekName: text(),
  LeafletId: longInteger(),
  ReferencePrice: decimal(),
  /** In percent. */
  DiscountToReferencePrices: text(),
});
export type LocalQormRec = RecordOf<typeof LocalQormRec>;

/** Offers that may interest the customer. */
export const LocalQorm = table('LocalQorm', {
  physicalName: 'OSUSR_gum_LocalQorm',
  record: LocalQormRec,
  belongsTo: 'customer',
});
