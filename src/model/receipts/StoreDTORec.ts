import { boolean, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** Where a receipt was issued. */
export const StoreDTORec = record('StoreDTORec', {
  Id: longInteger(),
  Code: text('0000'),
  Name: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  IsClosed: boolean(),
});
export type StoreDTORec = RecordOf<typeof StoreDTORec>;
