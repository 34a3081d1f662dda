import type { Locale } from '../../runtime/values/texts.ts';

export const Language = { PL: 1, EN: 2 } as const;
export type Language = (typeof Language)[keyof typeof Language];

/** Every language but Polish is served in English. */
export const languageOf = (locale: string): Language =>
  locale === ('pl-PL' satisfies Locale) ? Language.PL : Language.EN;
