import { expect, test } from 'vitest';
import { CalculateDistance } from './CalculateDistance.ts';

test.each([
  { to: { lat: 52, lon: 21 }, metres: 0 },
  { to: { lat: 52, lon: 21.01 }, metres: 685 },
  { to: { lat: 52.001, lon: 21 }, metres: 111 },
  { to: { lat: 52.005, lon: 21.005 }, metres: 653 },
  { to: { lat: -52, lon: -159 }, metres: 20_015_087 },
])('from 52, 21 to $to it is $metres m, and as far back', ({ to, metres }) => {
  const from = { lat: 52, lon: 21 };
  expect(CalculateDistance(from, to)).toBe(metres);
  expect(CalculateDistance(to, from)).toBe(metres);
});
