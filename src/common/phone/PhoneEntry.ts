import { createModel, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core';
import type { PhoneNumber } from 'libphonenumber-js/mobile';
import type { LocalPhoneCountryRec } from '../../store/content/LocalPhoneCountry.ts';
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

class Entry {
  /** The chosen country. */
  readonly country = signal<Country>({ Alpha2code: 'PL', PhoneIndicator: '48' });
  /** What stands in the number field: as it was typed, whatever arrives or is drawn meanwhile. */
  readonly text = signal('');
  readonly #sources: Sources;
  #origin: Origin = 'typed';
  #reported = '';

  constructor(sources: Sources) {
    this.#sources = sources;
    effect(() => {
      sources.countries.value;
      sources.reader.value;
      untracked(() => this.text.value && this.#check());
    });
  }

  /** Shows a number that the host has, unless it is the one that the host has from here. */
  show(InputPhone: string): void {
    if (InputPhone && InputPhone !== this.#reported) this.#enter(`+${InputPhone}`, 'host');
  }

  changeText(text: string): void {
    // More than one character at once was pasted or filled in: nothing of the number is still to come.
    this.#enter(text, text.length > this.text.value.length + 1 ? 'pasted' : 'typed');
  }

  chooseCountry(Alpha2code: string): void {
    const chosen = this.#sources.countries.value?.find((country) => country.Alpha2code === Alpha2code);
    if (chosen) this.country.value = chosen;
    this.#check();
  }

  #enter(text: string, origin: Origin): void {
    this.text.value = text;
    this.#origin = origin;
    this.#check();
  }

  #check(): void {
    const { reader } = this.#sources;
    if (!reader.value) return;
    const chosen = this.country.value;
    const number = reader.value(this.text.value, chosen.PhoneIndicator, this.#origin !== 'typed');
    const isMeant = number?.isValid() || this.#origin === 'host';
    const country = number && isMeant ? this.#countryOf(number) : undefined;
    if (number && country) this.#accept(number, country);
    else this.#report(this.text.value.replace(/\D/g, ''), chosen, false);
  }

  #accept(number: PhoneNumber, country: Country): void {
    const Phone = number.number.slice(1 + country.PhoneIndicator.length);
    // Typed digits stay as they are, unless they name another country.
    if (this.#origin !== 'typed' || country !== this.country.value) {
      this.country.value = country;
      this.text.value = Phone;
      this.#origin = 'typed';
    }
    this.#report(Phone, country, number.isValid());
  }

  /** Several countries may share a calling code: then the chosen one stays. */
  #countryOf({ number, country, countryCallingCode }: PhoneNumber): Country | undefined {
    const offered = this.#sources.countries.value ?? [];
    const own = offered.filter(({ Alpha2code }) => Alpha2code === country);
    const candidates = [this.country.value, ...own, ...offered];
    // The shopper can only enter what the back end offers; the host shows what there is.
    if (this.#origin === 'host')
      candidates.push({ Alpha2code: country ?? '', PhoneIndicator: countryCallingCode });
    return candidates.find(({ PhoneIndicator }) => number.startsWith(`+${PhoneIndicator}`));
  }

  #report(Phone: string, { PhoneIndicator }: Country, IsValid: boolean): void {
    this.#reported = PhoneIndicator + Phone;
    this.#sources.PhoneEntered(Phone, PhoneIndicator, IsValid);
  }
}

type Shown = Pick<Entry, 'country' | 'text' | 'show' | 'changeText' | 'chooseCountry'>;

/** A phone number while it is entered, taken apart into its country and the number there. */
export const PhoneEntry = createModel((sources: Sources): Shown => new Entry(sources));
