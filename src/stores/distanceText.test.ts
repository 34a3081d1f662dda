import { expect, test } from 'vitest';
import { distanceText } from './distanceText.ts';

test.each([
  [999, '999 m'],
  [1000, '1,00 km'],
  [1005, '1,01 km'],
  [1234, '1,23 km'],
  [1_234_567, '1 234,57 km'],
])('%i metres are %s', (metres, text) => {
  expect(distanceText(metres)).toBe(text);
});
