import { createModel, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core';
import type { PhoneNumber } from 'libphonenumber-js/mobile';
import type { LocalPhoneCountryRec } from '../../store/content/LocalPhoneCountry.ts';
import type { readPhoneNumber } from './readPhoneNumber.ts';

type Country = Pick<LocalPhoneCountryRec, 'Alpha2code' | 'PhoneIndicator'>;

export type PhoneEntered = (Phone: string, CountryCode: string, IsValid: boolean) => void;

interface Sources {
  countries: ReadonlySignal<readonly Country[] | undefined>;
  reader: ReadonlySignal<typeof readPhoneNumber | undefined>;
  PhoneEntered: PhoneEntered;
}

class Entry {
  /** The chosen country. */
  readonly country = signal<Country>({ Alpha2code: 'PL', PhoneIndicator: '48' });
  /** What stands in the number field: as it was typed, whatever arrives or is drawn meanwhile. */
  readonly text = signal('');
  readonly #sources: Sources;
  /** The text was pasted, filled in or given at one go, so that nothing of it is still to come. */
  #isWhole = false;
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
    if (InputPhone && InputPhone !== this.#reported) this.#enter(`+${InputPhone}`, true);
  }

  changeText(text: string): void {
    this.#enter(text, text.length > this.text.value.length + 1);
  }

  chooseCountry(Alpha2code: string): void {
    const chosen = this.#sources.countries.value?.find((country) => country.Alpha2code === Alpha2code);
    if (chosen) this.country.value = chosen;
    this.#isWhole = false;
    this.#check();
  }

  #enter(text: string, isWhole: boolean): void {
    this.text.value = text;
    this.#isWhole = isWhole;
    this.#check();
  }

  #check(): void {
    const { reader } = this.#sources;
    if (!reader.value) return;
    const chosen = this.country.value;
    const number = reader.value(this.text.value, chosen.PhoneIndicator, this.#isWhole);
    const country = number?.isValid() ? this.#countryOf(number) : undefined;
    if (number && country) this.#accept(number, country);
    else this.#report(this.text.value.replace(/\D/g, ''), chosen, false);
  }

  #accept({ number }: PhoneNumber, country: Country): void {
    const Phone = number.slice(1 + country.PhoneIndicator.length);
    if (this.#isWhole || country !== this.country.value) {
      this.country.value = country;
      this.text.value = Phone;
    }
    this.#report(Phone, country, true);
  }

  /** Several countries may share a calling code: then the chosen one stays. */
  #countryOf({ number, country }: PhoneNumber): Country | undefined {
    const countries = this.#sources.countries.value ?? [];
    const own = countries.filter(({ Alpha2code }) => Alpha2code === country);
    return [this.country.value, ...own, ...countries].find(({ PhoneIndicator }) =>
      number.startsWith(`+${PhoneIndicator}`),
    );
  }

  #report(Phone: string, { PhoneIndicator }: Country, IsValid: boolean): void {
    this.#reported = PhoneIndicator + Phone;
    this.#sources.PhoneEntered(Phone, PhoneIndicator, IsValid);
  }
}

type Shown = Pick<Entry, 'country' | 'text' | 'show' | 'changeText' | 'chooseCountry'>;

/** A phone number while it is entered, taken apart into its country and the number there. */
export const PhoneEntry = createModel((sources: Sources): Shown => new Entry(sources));
