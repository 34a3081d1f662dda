import { useEffect, useRef } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { CountryChoice } from './CountryChoice.tsx';
import type { PhoneEntered } from './PhoneEntry.ts';
import { usePhoneEntry } from './usePhoneEntry.ts';
import './phone.css';

interface Inputs {
  /** A whole number to show: the calling code and the number there, without a plus. */
  InputPhone?: string;
  IsReadOnly?: boolean;
  IsPhoneMandatory?: boolean;
  /** Comes with every change. The number and the country's calling code are digits only. */
  PhoneEntered?: PhoneEntered;
}

const t = texts({
  'pl-PL': { phone: 'Numer telefonu', wanted: 'Wpisz cały numer komórkowy z wybranego kraju.' },
  'en-001': { phone: 'Phone number', wanted: 'Enter a whole mobile number of the chosen country.' },
});

/** The field for a phone number of any country that the back end serves. */
export function PhoneNumberLocalWhitValidation(inputs: Inputs) {
  const { InputPhone = '', IsReadOnly = false, IsPhoneMandatory = false, PhoneEntered } = inputs;
  const { entry, countries } = usePhoneEntry(InputPhone, PhoneEntered);
  const field = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (field.current?.disabled) return;
    field.current?.focus({ preventScroll: true });
    field.current?.scrollIntoView({ behavior: 'smooth', block: 'end' });
  }, []);
  return (
    <div class="phone-entry">
      <CountryChoice
        countries={countries}
        chosen={entry.country.value}
        isReadOnly={IsReadOnly}
        choose={(Alpha2code) => entry.chooseCountry(Alpha2code)}
      />
      <label class="animated-label">
        <span class="animated-label-text">{t.phone}</span>
        <span class="animated-label-input">
          <input
            ref={field}
            type="tel"
            inputMode="numeric"
            autoComplete="tel"
            placeholder=" "
            value={entry.text}
            disabled={IsReadOnly}
            aria-required={IsPhoneMandatory}
            onInput={(event) => entry.changeText(event.currentTarget.value)}
          />
        </span>
      </label>
      {!IsReadOnly && (
        <div class="phone-hint" role="status">
          {/* The key restarts its delay with every change, so that it appears only after a pause. */}
          {entry.text.value && !entry.isComplete.value && <p key={entry.text.value}>{t.wanted}</p>}
        </div>
      )}
    </div>
  );
}
