import { boolean, integer, required, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import type { Locale } from '../runtime/values/texts.ts';

// Rows of fixed lists that the app and the back end both know.

export const row = { Id: required(integer()), Label: required(text()), Order: required(integer()) };

/** What most of these lists hold of a row. */
export const listRow = { ...row, Is_Active: required(boolean()) };

/** A language of the app, as the back end lists it. */
export const LocaleRec = record('LocaleRec', { ...listRow, Code: text<Locale>() });
export type LocaleRec = RecordOf<typeof LocaleRec>;
