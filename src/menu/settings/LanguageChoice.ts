import { createModel, signal } from '@preact/signals-core';
import { logTap } from '../../common/analytics/logTap.ts';
import { LocaleRec } from '../../model/commonRecords.ts';
import { languageOf } from '../../model/configuration/Language.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { setLanguage } from '../../shell/start/setLanguage.ts';
import { SetDefaultLocale } from '../../store/customer/customerActions.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { languageHasChanged } from '../../sync/sequences.ts';
import { GetLocales } from './GetLocales.ts';

/** The languages that the back end offers, and the change to one of them. */
export const LanguageChoice = createModel(() => {
  const locales = signal<readonly LocaleRec[]>([]);
  const SelectedLocale = signal(LocaleRec());

  const open = async () => {
    // The customer's data may still be on their way to the phone.
    const stored = (await GetLocalCustomer())?.Locale || currentLocale.peek();
    const { List } = await GetLocales();
    locales.value = List.map(({ Locale }) => Locale);
    SelectedLocale.value = locales.peek().find(({ Code }) => Code === stored) ?? LocaleRec();
  };

  /** The whole app speaks the language at once; what the back end sends in it follows. */
  const ChangeLanguage = async (chosen: LocaleRec) => {
    const { Code } = chosen;
    SelectedLocale.value = chosen;
    Zivrana.QRImage.value = '';
    logTap('Change language');
    setLanguage(languageOf(Code));
    await SetDefaultLocale(Code);
    languageHasChanged();
  };

  return { locales, SelectedLocale, open, ChangeLanguage };
});
