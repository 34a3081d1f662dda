import { afterEach, expect, test, vi } from 'vitest';
import * as dates from 'zivrana/common/DateTimeUtils_Lib.ts';

afterEach(() => void vi.useRealTimers());

const cases: [action: (...inputs: never[]) => unknown, inputs: unknown[], result: unknown][] = [
  [dates.Date_Max, ['2024-02-29', '2024-03-01'], '2024-03-01'],
  [dates.Date_Min, ['2024-02-29', '2024-03-01'], '2024-02-29'],
  [dates.DateTime_ConvertUnixToDateTime, [86_400], '1970-01-02T00:00:00'],
  [dates.DateTime_ConvertUnixToDateTime, [-1], '1969-12-31T23:59:59'],
  [dates.DateTime_GetUTC, ['2024-01-15T12:00:00'], '2024-01-15T11:00:00'],
  [dates.DateTime_GetUTC, ['2024-07-15T12:00:00'], '2024-07-15T10:00:00'],
  [dates.DateTime_DiffMilliseconds, ['2024-01-01T00:00:00.250Z', '2024-01-01T00:00:01.000Z'], 750],
  [dates.DateTime_DiffMilliseconds, ['', '2024-01-01T00:00:01.000Z'], 0],
  [dates.Month_Start, ['2024-02-29'], '2024-02-01'],
  [dates.Month_End, ['2024-02-01'], '2024-02-29'],
  [dates.Month_End, ['2023-02-28'], '2023-02-28'],
  [dates.Month_End, ['1900-02-10'], '1900-02-28'],
  [dates.Month_End, ['2000-02-10'], '2000-02-29'],
  [dates.Month_End, ['2024-12-31'], '2024-12-31'],
  [dates.Month_DateDiff, ['2024-01-31', '2024-02-01'], 1],
  [dates.Month_DateDiff, ['2024-02-29', '2024-01-01'], -1],
  [dates.Quarter_Start, ['2024-12-31'], '2024-10-01'],
  [dates.Quarter_End, ['2024-02-29'], '2024-03-31'],
  [dates.Quarter_End, ['2024-11-15'], '2024-12-31'],
  [dates.Year_Start, ['2024-02-29'], '2024-01-01'],
  [dates.Year_End, ['2024-02-29'], '2024-12-31'],
  [dates.Year_DateDiff, ['2023-12-31', '2024-01-01'], 1],
  [dates.Week_DateDiff, ['2024-03-30', '2024-04-05'], 0],
  // The clocks change on the last day of March.
  [dates.Week_DateDiff, ['2024-03-30', '2024-04-06'], 1],
  [dates.Week_DateDiff, ['2024-01-14', '2024-01-01'], -1],
  [dates.Week_GetWeekDayByDate, ['1900-01-01'], 1],
  [dates.Days_DateDiffBusinessDays, ['2024-03-29', '2024-04-01'], 2],
  [dates.Days_DateDiffWeekendsDays, ['2024-03-29', '2024-04-01'], 2],
  [dates.Days_DateDiffBusinessDays, ['2024-03-30', '2024-03-30'], 0],
  [dates.Days_DateDiffBusinessDays, ['2024-04-01', '2024-03-25'], 0],
  [dates.Days_DateDiffWeekendsDays, ['2024-04-01', '2024-03-25'], 0],
];

test.each(cases.map(([action, ...rest]) => [action.name, action, ...rest] as const))(
  '%s: case %#',
  (_, action, inputs, result) => expect(action(...(inputs as never[]))).toBe(result),
);

test('half a second counts as a whole one', () => {
  vi.useFakeTimers({ now: 1_704_067_200_500 });
  expect(dates.DateTime_GetUnix()).toBe(1_704_067_201);
  expect(dates.DateTime_GetCurrDateTimeWithMilliseconds()).toBe('2024-01-01T00:00:00.500Z');
});
