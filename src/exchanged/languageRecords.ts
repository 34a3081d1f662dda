/*
 * Declares a language, with its Code and its LocaleCode as two separate texts.
 */
import { boolean, integer, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const LanguageRec = record('LanguageRec', {
  Id: integer(),
  Label: text(),
  LabelLocalized: text(),
  Code: text(),
  Order: integer(),
  Is_Active: boolean(),
  LocaleCode: text(),
});
