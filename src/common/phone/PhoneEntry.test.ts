/*
 * Drives the PhoneEntry model without a component and checks two results: the last call of
 * PhoneEntered and the text left in the field. openEntry builds a model on signals that a test may
 * change later, which makes the model judge its text again. Text goes in whole through changeText,
 * character by character through type, or from the host through show, and these ways are judged
 * differently.
 */
import { signal } from '@preact/signals-core';
import examples from 'libphonenumber-js/examples.mobile.json';
import { type CountryCode, getCountries, getExampleNumber } from 'libphonenumber-js/mobile';
import { expect, test, vi } from 'vitest';
import { PhoneEntry } from './PhoneEntry.ts';
import { readPhoneNumber } from './readPhoneNumber.ts';

/**
 * Throws when the library has no example, so that a gap in the data fails loudly instead of
 * skipping a country.
 */
const exampleOf = (country: CountryCode) => {
  const number = getExampleNumber(country, examples);
  if (!number) throw new Error(`no example for ${country}`);
  return number;
};
const everyCountry = getCountries().map((country) => ({
  Alpha2code: country as string,
  PhoneIndicator: exampleOf(country).countryCallingCode as string,
}));
/**
 * Keeps the order of everyCountry, not that of the arguments, and returns a new array each time.
 */
const only = (...codes: string[]) => everyCountry.filter(({ Alpha2code }) => codes.includes(Alpha2code));

function openEntry(offered = everyCountry) {
  // The type admits undefined, so that a test can take the list away again and play the time
  // before it arrives.
  const countries = signal<typeof everyCountry | undefined>(offered);
  const reader = signal<typeof readPhoneNumber | undefined>(readPhoneNumber);
  const heard = vi.fn();
  const entry = new PhoneEntry({ countries, reader, PhoneEntered: heard });
  const type = (text: string) => {
    // One character per call makes the text grow by one, which changeText takes as typed. The same
    // text in a single call would count as pasted.
    for (const character of text) entry.changeText(entry.text.value + character);
  };
  return { countries, reader, entry, type, heard };
}

function expectUnderstood(country: CountryCode): void {
  const number = exampleOf(country);
  const { countryCallingCode: code, nationalNumber } = number;
  const international = number.formatInternational();
  // What stands before the first digit or plus is dropped by readPhoneNumber, be it "tel:", "(" or
  // an invisible direction mark, and a leading "00" becomes a plus.
  const forms = [
    international,
    number.number,
    number.getURI(),
    `00${code}${nationalNumber}`,
    `(+${code}) ${number.formatNational()}`,
    `Tel.: ${international.replaceAll(' ', '-')}`,
    `\u202a${international.replaceAll(' ', '\u00a0')}\u202c`,
  ];
  for (const form of forms) {
    // A new entry for each form starts with Poland and an empty text, so the country has to come
    // from the number itself.
    const { entry, heard } = openEntry();
    entry.changeText(form);
    // The form stands on both sides only to show in a failure which one was misread.
    expect([form, ...(heard.mock.lastCall ?? [])]).toEqual([form, nationalNumber, code, true]);
    expect(entry.text.value).toBe(nationalNumber);
  }
  const { entry, heard } = openEntry();
  entry.chooseCountry(country);
  // This entry is kept, so a later form may count as typed if it is hardly longer than the text
  // before it. Digits that begin with the chosen calling code are then still tried as an
  // international number.
  for (const form of [nationalNumber, number.formatNational(), `${code}${nationalNumber}`]) {
    entry.changeText(form);
    expect([form, ...(heard.mock.lastCall ?? [])]).toEqual([form, nationalNumber, code, true]);
  }
}

test('understands a number from every country in every usual form', () => {
  getCountries().forEach(expectUnderstood);
});

test('typed digits stay as they are, and are judged at every step', () => {
  const { entry, type, heard } = openEntry();
  // The first eight would be a whole number on the Falkland Islands.
  type('500 512 34');
  expect(heard).toHaveBeenLastCalledWith('50051234', '48', false);
  type('5');
  expect(heard).toHaveBeenLastCalledWith('500512345', '48', true);
  // The spaces survive because accept rewrites typed text only when the country changes.
  expect(entry.text.value).toBe('500 512 345');
  // Choosing a country judges the same text again: it stays, but these digits are no valid German
  // mobile number.
  entry.chooseCountry('DE');
  expect(heard).toHaveBeenLastCalledWith('500512345', '49', false);
  entry.changeText('');
  expect(heard).toHaveBeenLastCalledWith('', '49', false);
});

test('countries and rules that arrive late wipe nothing', () => {
  const { entry, countries, reader, type, heard } = openEntry([]);
  // Set afterwards, because undefined as an argument would bring in the default, every country.
  countries.value = undefined;
  reader.value = undefined;
  // Without a reader check returns early, so the text is kept but nothing is reported yet.
  type('601 23');
  countries.value = only('PL', 'DE');
  reader.value = readPhoneNumber;
  type('4 567');
  // The list has the same countries as before, but it is a new array, so the effect runs check
  // once more over the finished number.
  countries.value = only('DE', 'PL');
  expect(entry.text.value).toBe('601 234 567');
  expect(heard).toHaveBeenLastCalledWith('601234567', '48', true);
});

test('a number from a country that is not offered is not valid, until the country is', () => {
  const { countries, entry, heard } = openEntry(only('PL'));
  entry.changeText('+49 1512 3456789');
  // No candidate begins with +49, so all digits are reported under the country still chosen, 48.
  expect(heard).toHaveBeenLastCalledWith('4915123456789', '48', false);
  expect(entry.text.value).toBe('+49 1512 3456789');
  // The text still counts as pasted, so the new list is enough to split it into 49 and
  // 15123456789.
  countries.value = only('PL', 'DE');
  expect(heard).toHaveBeenLastCalledWith('15123456789', '49', true);
});

test('shows the host’s number, and leaves alone what the host has from here', () => {
  const { entry, type } = openEntry([]);
  // A landline takes no SMS, and is shown all the same.
  entry.show('48225551234');
  expect(entry.text.value).toBe('225551234');
  // No countries are offered here, so Germany can only come from the candidate that countryOf adds
  // for the host.
  entry.show('4915123456789');
  expect([entry.country.value.PhoneIndicator, entry.text.value]).toEqual(['49', '15123456789']);
  entry.changeText('');
  type('0151 234');
  // The last report was 49 and 0151234, which joined are this very number. Showing it would
  // replace the text as it was typed.
  entry.show('490151234');
  entry.show('');
  expect(entry.text.value).toBe('0151 234');
});

test('countries that share a calling code stay as they were chosen', () => {
  const { entry, type, heard } = openEntry();
  entry.chooseCountry('CA');
  type('2015550123');
  // countryOf tries the chosen country first, and its +1 already matches, so others with the same
  // code are not reached.
  expect(entry.country.value.Alpha2code).toBe('CA');
  expect(heard).toHaveBeenLastCalledWith('2015550123', '1', true);
});
