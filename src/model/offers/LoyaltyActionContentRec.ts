import { text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** One text of the loyalty action, in the language that was asked for. */
export const LoyaltyActionContentRec = record('LoyaltyActionContentRec', {
  /** The field that the text fills, such as `Page_Title`. */
  FieldType: text(),
  Value: text(),
});
export type LoyaltyActionContentRec = RecordOf<typeof LoyaltyActionContentRec>;
