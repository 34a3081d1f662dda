/*
 * Checks the two texts that are shortened for a card: the limit of an offer and its days.
 */
import { expect, test } from 'vitest';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { offerPeriod } from './offerPeriod.ts';
import { shortLimits } from './shortLimits.ts';

// A point wins even over an earlier "g", as in the third row. "LIMIT 5 KG" has neither a point nor
// a small "g": the index -1 plus 1 cuts it to nothing.
test.each([
  ['Limit: 6 szt. na kartę. Do wyczerpania.', 'Limit: 6 szt.'],
  ['Limit: 4 kg na kartę dziennie', 'Limit: 4 kg'],
  ['2 kg lub 3 szt. dziennie', '2 kg lub 3 szt.'],
  ['LIMIT 5 KG', ''],
  ['', ''],
])('of the limit "%s" a card shows "%s"', (Limits, short) => {
  expect(shortLimits(Limits)).toBe(short);
});

// A single day is written twice, and an unknown end empties the whole text.
test.each([
  { start: '2027-01-11', end: '2027-02-01', Size: ProductCard_Size.largest, period: '11.01 - 01.02' },
  { start: '2027-01-11', end: '2027-02-01', Size: ProductCard_Size.medium, period: '11.01\r\n01.02' },
  { start: '2027-01-11', end: '2027-01-11', Size: ProductCard_Size.medium, period: '11.01\r\n11.01' },
  { start: '2027-01-11', end: '1900-01-01', Size: ProductCard_Size.largest, period: '' },
])('the days from $start to $end', ({ start, end, Size, period }) => {
  expect(offerPeriod(start, end, Size)).toBe(period);
});
