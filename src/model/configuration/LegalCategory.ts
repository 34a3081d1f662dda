import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';

/** The categories of legal documents that the app names. The back end knows more. */
export const LegalCategory = { SegmentationTabacco: 1 } as const;

export const LegalCategoryRec = record('LegalCategoryRec', {
  Id: integer(),
  Label: text(),
  Order: integer(),
  IsOnboarding: boolean(),
  Is_Active: boolean(),
});
