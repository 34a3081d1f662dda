import { expect, test } from 'vitest';
import { upgradePercentage } from './upgradePercentage.ts';

test.each([
  [1, 3, 16],
  [3, 4, 37],
  [29, 50, 29],
  [50, 50, 50],
  [5, 0, 0],
])('%i of %i files make %i percent', (Completed, Total, percentage) => {
  expect(upgradePercentage({ Completed, Total })).toBe(percentage);
});
