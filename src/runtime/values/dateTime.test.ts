import { expect, test } from 'vitest';
import { readDateTime, withZone } from './dateTime.ts';

test.each([
  ['2027-06-01T22:30:00', '2027-06-01T22:30:00'],
  ['2027-06-01 22:30:00', '2027-06-01T22:30:00'],
  ['2027-06-01T22:30:00.000Z', '2027-06-02T00:30:00'],
  ['2027-01-01T22:30:00-01:00', '2027-01-02T00:30:00'],
  ['1900-01-01T00:00:00Z', '1900-01-01T00:00:00'],
  ['2027-13-01T00:00:00Z', undefined],
  ['soon', undefined],
])('%s is %s in Warsaw', (written, local) => expect(readDateTime(written)).toBe(local));

test('a time goes out with its zone, and none stays none', () => {
  expect(withZone('2027-06-01T22:30:00')).toBe('2027-06-01T22:30:00+02:00');
  expect(withZone('1900-01-01T00:00:00')).toBe('1900-01-01T00:00:00');
});
