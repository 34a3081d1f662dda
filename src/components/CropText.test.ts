/*
 * Checks the edges of CropText: a text as long as the limit stays whole, and "Masełko" with limit
 * 6 keeps 6 - 1 = 5 letters, before any dots.
 */
import { expect, test } from 'vitest';
import { CropText } from './CropText.ts';

test.each([
  { text: 'Masło', limit: 6, dots: true, cropped: 'Masło' },
  { text: 'Masełk', limit: 6, dots: true, cropped: 'Masełk' },
  { text: 'Masełko', limit: 6, dots: true, cropped: 'Maseł...' },
  { text: 'Masełko', limit: 6, dots: false, cropped: 'Maseł' },
  { text: 'ab', limit: 1, dots: true, cropped: '...' },
  { text: 'ab', limit: 0, dots: false, cropped: '' },
])('"$text" with at most $limit characters is "$cropped"', ({ text, limit, dots, cropped }) => {
  expect(CropText(text, limit, dots)).toBe(cropped);
});
