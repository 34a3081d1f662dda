import { boolean, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** Where a receipt was issued. */
export const StoreDTORec = record('StoreDTORec', {
  Id: required(longInteger()),
  Code: required(text('0000')),
  Name: required(text()),
  Street: required(text()),
  ZipCode: required(text()),
  City: required(text()),
  IsClosed: required(boolean()),
});
export type StoreDTORec = RecordOf<typeof StoreDTORec>;
