/*
 * Checks the writers of the customer's row and the way the card number travels through them. A
 * plain number is enciphered on its way into the row, copied to `cardCopy`, and deciphered again
 * when `LocalCardNumber_Get` reads that copy. The phone starts afresh for each test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { GenerateKey } from '../../platform/cipherKey.ts';
import { LocalCardNumber_Get } from './cardNumber.ts';
import { OfferAdd } from './cardNumberCipher.ts';
import { changeCustomer } from './changeCustomer.ts';
import { LocalCustomer_Clear, LocalCustomer_Set, SetDefaultLocale } from './customerActions.ts';
import { GetLocalCustomer, LocalCustomer } from './LocalCustomer.ts';

beforeEach(() => startPhone());

test('writers at the same time lose no column and make no second row', async () => {
  await Promise.all([
    LocalCustomer_Set({ Firstname: 'Ola' }),
    changeCustomer(() => ({ StoreId: 12, StoreCity: 'Opole' })),
    changeCustomer(() => ({ HostCustomerId: 7 })),
    SetDefaultLocale('en-001'),
  ]);
  // `LocalCustomer_Set` is first in the queue and fills `Locale` with its default `pl-PL`;
  // `SetDefaultLocale` comes last, so `en-001` remains.
  expect(await LocalCustomer.rows()).toMatchObject([
    { Firstname: 'Ola', StoreId: 12, StoreCity: 'Opole', HostCustomerId: 7, Locale: 'en-001' },
  ]);
});

describe('the card number', () => {
  const stored = async () => (await GetLocalCustomer())?.CardNumber;
  const shown = async () => (await LocalCardNumber_Get()).CustomerCardNumber;

  // One digit and thirteen digits are the two ends of what counts as a plain card number.
  test.each(['7', '9984512345670'])(
    '%s is enciphered once, however often it is written back',
    async (CardNumber) => {
      await LocalCustomer_Set({ CardNumber });
      const enciphered = await stored();
      expect(enciphered).toMatch(/^card:/);
      // The `card:` mark keeps this text from matching the plain pattern, so it is not enciphered
      // twice.
      await LocalCustomer_Set({ CardNumber: enciphered });
      expect(await stored()).toBe(enciphered);
      await LocalCustomer_Set({ CardNumber: await shown() });
      // The plain number was enciphered anew, so this also requires the same number to give the
      // same text each time.
      expect(await stored()).toBe(enciphered);
      expect(await shown()).toBe(CardNumber);
    },
  );

  // Empty, fourteen digits, a leading space, a letter: none is 1 to 13 digits, so each is stored
  // without the mark and read back unchanged.
  test.each(['', '12345678901234', ' 123', '12A4'])('"%s" is stored as it is', async (CardNumber) => {
    await LocalCustomer_Set({ CardNumber });
    expect(await stored()).toBe(CardNumber);
    expect(await shown()).toBe(CardNumber);
  });

  test('is empty when there is nobody, and when this phone cannot read it', async () => {
    expect(await LocalCardNumber_Get()).toEqual({ CustomerCardNumber: '', HostCardNumber: '' });
    // The mark survives but the end of the text is damaged, so deciphering fails and `OfferReturn`
    // gives an empty number.
    await LocalCustomer_Set({ CardNumber: `${(await OfferAdd('123')).slice(0, -8)}AAAAAAA=` });
    expect(await shown()).toBe('');
  });

  test('goes with the customer', async () => {
    await LocalCustomer_Set({ CardNumber: '123' });
    await LocalCustomer_Clear();
    expect(await GetLocalCustomer()).toBeUndefined();
  });

  test('gets its key from an identifier of any length but none', () => {
    // Ten characters are repeated until there are 16; the longer identifier below is cut after its
    // first 16.
    expect(GenerateKey('0123456789', 16)).toBe('0123456789012345');
    expect(GenerateKey('0123456789abcdefXYZ', 16)).toBe('0123456789abcdef');
    expect(() => GenerateKey('', 16)).toThrow();
  });
});
