import { Language, languageOf } from '../../model/configuration/Language.ts';
import { setLocale } from '../../runtime/values/texts.ts';
import { Zivrana } from '../../store/Zivrana.ts';

/** The app's own texts and what the back end sends are in one language. */
export function setLanguage(language: Language): void {
  Zivrana.LanguageId.value = language;
  setLocale(language === Language.PL ? 'pl-PL' : 'en-001');
}

/** Takes the customer's language over. The empty text, of a phone without a customer, changes nothing. */
export function SetDefaultLocalByParam(Locale: string): void {
  if (Locale) setLanguage(languageOf(Locale));
}
