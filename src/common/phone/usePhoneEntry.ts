import { useModel } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { LocalPhoneCountry } from '../../phoneData/content/LocalPhoneCountry.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { type PhoneEntered, PhoneEntry } from './PhoneEntry.ts';

/** The rules of all countries are large, and only this field needs them. */
async function loadReader() {
  const { readPhoneNumber } = await import('./readPhoneNumber.ts').catch((cause) => {
    throw new CommunicationException('the rules of phone numbers did not load', { cause });
  });
  return readPhoneNumber;
}

/** The entry of a component, with the countries that the phone knows. */
export function usePhoneEntry(InputPhone: string, PhoneEntered?: PhoneEntered) {
  const latest = useRef(PhoneEntered);
  latest.current = PhoneEntered;
  const countries = useData(() => LocalPhoneCountry.rows());
  const reader = useData(loadReader);
  const entry = useModel(
    () => new PhoneEntry({ countries, reader, PhoneEntered: (...number) => latest.current?.(...number) }),
  );
  useEffect(() => entry.show(InputPhone), [entry, InputPhone]);
  return { entry, countries: countries.value ?? [] };
}
