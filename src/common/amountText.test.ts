import { expect, test } from 'vitest';
import { setLocale } from '../runtime/values/texts.ts';
import { amountText, moneyText } from './amountText.ts';

test.each([
  [0, '0,00'],
  [0.05, '0,05'],
  [12.5, '12,50'],
  [999.999, '1.000,00'],
  [1234.5, '1.234,50'],
  [1234567.89, '1.234.567,89'],
  [-1234.5, '-1.234,50'],
  [-0.001, '0,00'],
  // Decimals that the machine keeps a little too small, and a sum that it gets a little wrong.
  [1.005, '1,01'],
  [0.1 + 0.2, '0,30'],
])('%d is written %s', (amount, written) => expect(amountText(amount)).toBe(written));

test('English amounts have their own form', () => {
  expect(moneyText(1234.5)).toBe('1.234,50\u00a0zł');
  setLocale('en-001');
  expect(moneyText(1234.5)).toBe('PLN\u00a01,234.50');
});
