/*
 * Runs sample addresses through the check: plus signs, apostrophes and Polish letters pass, while
 * missing parts, blanks and a trailing line break do not.
 */
import { expect, test } from 'vitest';
import { IsEmailValid } from './IsEmailValid.ts';

test.each([
  ['jan+x@poczta.pl', true],
  ["o'neil_1@poczta-1.com.pl", true],
  ['anna@poczta.online', true],
  ['żaneta@żółw.pl', true],
  ['anna@poczta', false],
  ['anna@.pl', false],
  ['anna@poczta..pl', false],
  ['@poczta.pl', false],
  ['anna nowak@poczta.pl', false],
  ['anna@poczta.pl\n', false],
])('"%s" is an address: %s', (Email, isValid) => {
  expect(IsEmailValid(Email)).toBe(isValid);
});
