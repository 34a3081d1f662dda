import { Language } from '../src/model/configuration/Language.ts';

/** A text of the examples in both languages of the app. */
export type Both = readonly [polish: string, english: string];

/** Amounts are not broken between two lines. */
export const inLanguage = (language: Language, [polish, english]: Both): string =>
  (language === Language.PL ? polish : english).replace(/(?<=PLN) (?=\d)|(?<=\d) (?=zł)/g, '\u00a0');
