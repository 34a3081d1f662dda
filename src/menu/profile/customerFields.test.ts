import { expect, test } from 'vitest';
import { cleanFirstName } from '../../common/cleanFirstName.ts';

test.each([
  ['Anna Maria', 'AnnaMaria'],
  ['Jean-Luc 3', 'JeanLuc'],
  ['ŁUCJA żółć', 'ŁUCJAżółć'],
  ['René', 'Ren'],
])('of the first name "%s" it keeps "%s"', (typed, kept) => {
  expect(cleanFirstName(typed)).toBe(kept);
});
