/*
 * Draws a labelled list of countries with the chosen calling code beside it. The parent owns the
 * choice: a change is only handed to choose, and the code beside the list changes when the parent
 * passes a new country.
 */
import type { LocalPhoneCountryRec } from '../../phoneData/content/LocalPhoneCountry.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Country } from './PhoneEntry.ts';

interface Inputs {
  countries: readonly LocalPhoneCountryRec[];
  /** It may be one that is not on the list, or the list is not there yet. */
  chosen: Country;
  isReadOnly: boolean;
  /**
   * Gets the value of the option, which is the Alpha2code and not the whole country.
   */
  choose(Alpha2code: string): void;
}

const t = texts({ 'pl-PL': { country: 'Kraj' }, 'en-001': { country: 'Country' } });

export function CountryChoice({ countries, chosen, isReadOnly, choose }: Inputs) {
  // If not, an extra option is put first, so that the select has one for its value. With an empty
  // list and the indicator 48, it is the only option and reads "+48".
  const isListed = countries.some(({ Alpha2code }) => Alpha2code === chosen.Alpha2code);
  return (
    <label class="animated-label">
      <span class="animated-label-text">{t.country}</span>
      <span class="animated-label-input calling-code">
        <span aria-hidden="true">+{chosen.PhoneIndicator}</span>
        <select
          value={chosen.Alpha2code}
          disabled={isReadOnly}
          onChange={(event) => choose(event.currentTarget.value)}
        >
          {!isListed && <option value={chosen.Alpha2code}>+{chosen.PhoneIndicator}</option>}
          {countries.map(({ Alpha2code, Country, PhoneIndicator }) => (
            <option key={Alpha2code} value={Alpha2code}>
              {Country} (+{PhoneIndicator})
            </option>
          ))}
        </select>
      </span>
    </label>
  );
}
