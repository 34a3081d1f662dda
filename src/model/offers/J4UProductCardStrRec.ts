import { text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { PriceTagStructureRec } from '../designRecords.ts';

/** What a price tag shows, already worded, with further style classes for it. */
export const J4UProductCardStrRec = record('J4UProductCardStrRec', {
  ExtendedClass: text(),
  ...PriceTagStructureRec.fields,
});
export type J4UProductCardStrRec = RecordOf<typeof J4UProductCardStrRec>;
