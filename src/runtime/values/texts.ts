import { computed, signal } from '@preact/signals-core';
import { clientVariables, ofPhone } from './clientVariables.ts';
import { text } from './fields.ts';

export type Locale = 'pl-PL' | 'en-001';
export const locales: readonly Locale[] = ['pl-PL', 'en-001'];

/** It outlives a logout: whoever has chosen a language signs in in it again. */
const language = clientVariables('Language', { Locale: ofPhone(text()) });
/** The app's language until the first customer's is known. */
const firstLocale = signal<Locale>('pl-PL');

/** A stored text may name a locale that this version of the app no longer has. */
export const currentLocale = computed(
  () => locales.find((one) => one === language.Locale.value) ?? firstLocale.value,
);

/** Begins in the phone's language, such as "en-GB", when it is one of the app's. */
export function beginInLanguage(phones: string): void {
  const [name] = phones.split('-');
  firstLocale.value = locales.find((one) => one.startsWith(`${name}-`)) ?? 'pl-PL';
}

/** Every language but Polish becomes English. An empty text, as on a phone without a customer, changes nothing. */
export function setLocale(locale: string): void {
  if (locale) language.Locale.value = locale === 'pl-PL' ? locale : 'en-001';
}

/** A text, or a function that makes one from what it is about. */
type Text = string | ((...about: never[]) => string);
type Translation<T> = {
  [Key in keyof T]: T[Key] extends (...about: infer About) => string ? (...about: About) => string : string;
};

/**
 * The texts of a block in both languages, read under their keys in the current one. A component that reads
 * a text is drawn again when the language changes.
 */
export function texts<const T extends Record<string, Text>>(translations: {
  'pl-PL': T;
  'en-001': Translation<T>;
}): Readonly<Translation<T>> {
  const current = {} as Translation<T>;
  for (const key of Object.keys(translations['pl-PL']) as (keyof T)[])
    Object.defineProperty(current, key, {
      enumerable: true,
      get: () => translations[currentLocale.value][key],
    });
  return current;
}
