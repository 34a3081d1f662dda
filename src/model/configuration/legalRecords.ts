import { boolean, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A legal document with the customer's answer to it. */
export const LegalDocumentMobileRec = record('LegalDocumentMobileRec', {
  LegalDocumentId: longInteger(),
  Name: text(),
  Heading: text(),
  /** HTML. */
  TextContent: text(),
  HasFullDocument: boolean(),
  IsMandatory: boolean(),
  IsApproved: boolean(),
  /** Counts as accepted without being shown. */
  IsHidden: boolean(),
});
export type LegalDocumentMobileRec = RecordOf<typeof LegalDocumentMobileRec>;
