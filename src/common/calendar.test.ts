import { expect, test } from 'vitest';
import { addDays, addYears } from './calendar.ts';

test.each([
  [addYears('2024-02-29', -1), '2023-02-28'],
  [addYears('2024-02-29', -4), '2020-02-29'],
  // The clocks change on the last day of March.
  [addDays('2024-03-30', 2), '2024-04-01'],
  [addDays('2024-01-01', -1), '2023-12-31'],
])('%s', (found, expected) => expect(found).toBe(expected));
