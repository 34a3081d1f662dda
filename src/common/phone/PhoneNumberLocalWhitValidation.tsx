import { useModel } from '@preact/signals';
import { useEffect, useId, useRef } from 'preact/hooks';
import { CommunicationException } from '../../runtime/exceptions.ts';
import { texts } from '../../runtime/texts.ts';
import { useData } from '../../runtime/useData.ts';
import { LocalPhoneCountry } from '../../store/content/LocalPhoneCountry.ts';
import { type PhoneEntered, PhoneEntry } from './PhoneEntry.ts';
import './phone.css';

interface Inputs {
  /** A whole number to show: the calling code and the number there, without a plus. */
  InputPhone?: string;
  IsReadOnly?: boolean;
  IsPhoneMandatory?: boolean;
  /** Comes with every change. The country's code and the number are digits only. */
  PhoneEntered?: PhoneEntered;
}

const t = texts({
  'pl-PL': { country: 'Kraj', phone: 'Numer telefonu' },
  'en-001': { country: 'Country', phone: 'Phone number' },
});

/** The rules of all countries are large, and only this field needs them. */
async function loadReader() {
  const { readPhoneNumber } = await import('./readPhoneNumber.ts').catch((cause) => {
    throw new CommunicationException('the rules of phone numbers did not load', { cause });
  });
  return readPhoneNumber;
}

export function PhoneNumberLocalWhitValidation(inputs: Inputs) {
  const { InputPhone = '', IsReadOnly = false, IsPhoneMandatory = false } = inputs;
  const latest = useRef(inputs);
  latest.current = inputs;
  const countries = useData(() => LocalPhoneCountry.rows());
  const reader = useData(loadReader);
  const entry = useModel(
    () =>
      new PhoneEntry({
        countries,
        reader,
        PhoneEntered: (...number) => latest.current.PhoneEntered?.(...number),
      }),
  );
  useEffect(() => entry.show(InputPhone), [entry, InputPhone]);

  const field = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (latest.current.IsReadOnly) return;
    field.current?.focus({ preventScroll: true });
    field.current?.scrollIntoView({ behavior: 'smooth', block: 'end' });
  }, []);
  const id = useId();
  const { Alpha2code, PhoneIndicator } = entry.country.value;
  const isListed = countries.value?.some((country) => country.Alpha2code === Alpha2code);
  return (
    <div class="field">
      <label for={id}>{t.phone}</label>
      <div class="phone-entry">
        <span class="calling-code">
          <span aria-hidden="true">+{PhoneIndicator}</span>
          <select
            aria-label={t.country}
            value={Alpha2code}
            disabled={IsReadOnly}
            onChange={(event) => entry.chooseCountry(event.currentTarget.value)}
          >
            {!isListed && <option value={Alpha2code}>+{PhoneIndicator}</option>}
            {countries.value?.map((country) => (
              <option key={country.Alpha2code} value={country.Alpha2code}>
                {country.Country} (+{country.PhoneIndicator})
              </option>
            ))}
          </select>
        </span>
        <input
          id={id}
          ref={field}
          type="tel"
          inputMode="numeric"
          autoComplete="tel"
          value={entry.text}
          readOnly={IsReadOnly}
          required={IsPhoneMandatory}
          onInput={(event) => entry.changeText(event.currentTarget.value)}
        />
      </div>
    </div>
  );
}
