import { expect, test } from 'vitest';
import { cleanFirstName } from '../../common/cleanFirstName.ts';
import { cleanEmail, IsEmailValid } from './IsEmailValid.ts';

test.each([
  ['Anna Maria', 'AnnaMaria'],
  ['Jean-Luc 3', 'JeanLuc'],
  ['ŁUCJA żółć', 'ŁUCJAżółć'],
  ['René', 'Ren'],
])('of the first name "%s" it keeps "%s"', (typed, kept) => {
  expect(cleanFirstName(typed)).toBe(kept);
});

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
