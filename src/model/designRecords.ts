import { boolean, required, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

/** What one price tag shows, already worded. */
export const PriceTagStructureRec = record('PriceTagStructureRec', {
  HeaderText: text(),
  FooterText: required(text()),
  HeaderTextIsStrikethrough: boolean(),
  IntegerValue: text(),
  DecimalsValue: text(),
  Unit: text(),
  isWider: boolean(),
});
