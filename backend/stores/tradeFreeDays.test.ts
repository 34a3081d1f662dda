/*
 * Checks isTradeFree on each day of 2026 and 2027 against written lists of open Sundays and of
 * holidays on other weekdays.
 */
import { expect, test } from 'vitest';
import { dayNumber } from '../../src/common/calendar.ts';
import { dateOf } from '../calendar.ts';
import { isTradeFree } from './tradeFreeDays.ts';

/**
 * Neither year is a leap year, so 365 days reach 31 December. The slice cuts "2026-01-25" to
 * "01-25", the form of the lists.
 */
const daysOf = (year: number) =>
  Array.from({ length: 365 }, (_, at) => dayNumber(`${year}-01-01`) + at).map((day) => ({
    date: dateOf(day).slice(5),
    isSunday: new Date(dateOf(day)).getUTCDay() === 0,
    isFree: isTradeFree(day),
  }));

test.each([
  [2026, '01-25 03-29 04-26 06-28 08-30 12-06 12-13 12-20', '04-06 05-01 06-04 11-11 12-24 12-25 12-26'],
  [2027, '01-31 03-21 04-25 06-27 08-29 12-05 12-12 12-19', '03-29 05-03 05-27 11-01 11-11 12-24 12-25'],
])('in %i, shops may open on eight Sundays, and not on holidays', (year, openSundays, holidays) => {
  const days = daysOf(year);
  const dates = (wanted: (day: (typeof days)[number]) => boolean) =>
    days.filter(wanted).map(({ date }) => date);
  expect(dates(({ isSunday, isFree }) => isSunday && !isFree)).toEqual(openSundays.split(' '));
  // The Sundays have to match exactly, but these lists may be incomplete: 01-01 is free as well
  // and is not named.
  expect(dates(({ isSunday, isFree }) => !isSunday && isFree)).toEqual(
    expect.arrayContaining(holidays.split(' ')),
  );
});
