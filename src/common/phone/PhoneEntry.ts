import { createModel, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core';
import type { PhoneNumber } from 'libphonenumber-js/mobile';
import type { LocalPhoneCountryRec } from '../../phoneData/content/LocalPhoneCountry.ts';
import type { readPhoneNumber } from './readPhoneNumber.ts';

export type Country = Pick<LocalPhoneCountryRec, 'Alpha2code' | 'PhoneIndicator'>;

export type PhoneEntered = (Phone: string, CountryCode: string, IsValid: boolean) => void;

interface Sources {
  countries: ReadonlySignal<readonly Country[] | undefined>;
  reader: ReadonlySignal<typeof readPhoneNumber | undefined>;
  PhoneEntered: PhoneEntered;
}

/** Where the text comes from. */
type Origin = 'typed' | 'pasted' | 'host';

/** A phone number while it is entered, taken apart into its country and the number there. */
export const PhoneEntry = createModel(({ countries, reader, PhoneEntered }: Sources) => {
  /** The chosen country. */
  const country = signal<Country>({ Alpha2code: 'PL', PhoneIndicator: '48' });
  /** The text of the number field. It stays as it was typed. */
  const text = signal('');
  const isComplete = signal(false);
  let origin: Origin = 'typed';
  let reported = '';

  const report = (Phone: string, { PhoneIndicator }: Country, IsValid: boolean) => {
    reported = PhoneIndicator + Phone;
    isComplete.value = IsValid;
    PhoneEntered(Phone, PhoneIndicator, IsValid);
  };

  /** Several countries may share a calling code: then the chosen one stays. */
  const countryOf = ({ number, country: Alpha2, countryCallingCode }: PhoneNumber): Country | undefined => {
    const offered = countries.value ?? [];
    const own = offered.filter(({ Alpha2code }) => Alpha2code === Alpha2);
    const candidates = [country.value, ...own, ...offered];
    // The shopper can only enter countries that the back end offers; the host may show others.
    if (origin === 'host') candidates.push({ Alpha2code: Alpha2 ?? '', PhoneIndicator: countryCallingCode });
    return candidates.find(({ PhoneIndicator }) => number.startsWith(`+${PhoneIndicator}`));
  };

  const accept = (number: PhoneNumber, found: Country) => {
    const Phone = number.number.slice(1 + found.PhoneIndicator.length);
    // Typed digits stay as they are, unless they name another country.
    if (origin !== 'typed' || found !== country.value) {
      country.value = found;
      text.value = Phone;
      origin = 'typed';
    }
    report(Phone, found, number.isValid());
  };

  const check = () => {
    if (!reader.value) return;
    const chosen = country.value;
    const number = reader.value(text.value, chosen.PhoneIndicator, origin !== 'typed');
    const isMeant = number?.isValid() || origin === 'host';
    const found = number && isMeant ? countryOf(number) : undefined;
    if (number && found) accept(number, found);
    else report(text.value.replace(/\D/g, ''), chosen, false);
  };

  const enter = (entered: string, from: Origin) => {
    text.value = entered;
    origin = from;
    check();
  };

  /** Shows the host's number, unless the host has got it from this field. */
  const show = (InputPhone: string) => {
    if (InputPhone && InputPhone !== reported) enter(`+${InputPhone}`, 'host');
  };

  // More than one character at once was pasted or filled in: nothing of the number is still to come.
  const changeText = (entered: string) =>
    enter(entered, entered.length > text.value.length + 1 ? 'pasted' : 'typed');

  const chooseCountry = (wanted: string) => {
    const chosen = countries.value?.find(({ Alpha2code }) => Alpha2code === wanted);
    if (chosen) country.value = chosen;
    check();
  };

  effect(() => {
    countries.value;
    reader.value;
    untracked(() => text.value && check());
  });

  return { country, text, isComplete, show, changeText, chooseCountry };
});
