import { Language, languageOf } from '../../model/configuration/Language.ts';
import { setLocale } from '../../runtime/values/texts.ts';

export const setLanguage = (language: Language) => setLocale(language === Language.PL ? 'pl-PL' : 'en-001');

/** Takes the customer's language over. The empty text, of a phone without a customer, changes nothing. */
export function SetDefaultLocalByParam(Locale: string): void {
  if (Locale) setLanguage(languageOf(Locale));
}
