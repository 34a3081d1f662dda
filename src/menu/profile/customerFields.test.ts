import { expect, test } from 'vitest';
import { cleanEmail, IsEmailValid } from './IsEmailValid.ts';

test.each([
  ['anna.nowak_1@poczta-1.com.pl', true],
  ['ANNA@mail.info', true],
  ['anna@poczta', false],
  ['@poczta.pl', false],
  ['anna@poczta.p', false],
  ['anna@poczta.online', false],
  ['anna@poczta.p1', false],
  ['anna@poczta.pl\n', false],
])('"%s" is an address: %s', (Email, isValid) => {
  expect(IsEmailValid(Email)).toBe(isValid);
});

test('an address loses what it cannot hold while it is typed', () => {
  expect(cleanEmail(' anna+sklep@poczta.pl')).toBe('annasklep@poczta.pl');
});
