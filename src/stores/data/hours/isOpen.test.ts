import { expect, onTestFinished, test, vi } from 'vitest';
import { StoreOpeningHoursRec } from '../../../model/stores/openingHoursRecords.ts';
import { isOpen, openInterval } from './isOpen.ts';

const day = '2026-05-03';

test.each([
  { from: '06:00', to: '22:00', interval: ['2026-05-03T06:00:00', '2026-05-03T22:00:00'] },
  { from: '06:00', to: '01:00', interval: ['2026-05-03T06:00:00', '2026-05-04T01:00:00'] },
  { from: '00:00', to: '00:00', interval: ['2026-05-03T00:00:00', '2026-05-04T00:00:00'] },
  { from: '08:00', to: '08:00', interval: ['2026-05-03T08:00:00', '2026-05-03T08:00:00'] },
  { from: '', to: '', interval: undefined },
  { from: '06:00', to: 'late', interval: undefined },
])('open from "$from" to "$to"', ({ from, to, interval }) => {
  const open = openInterval(day, from, to);
  expect(open && [open.DateFrom, open.DateTo]).toEqual(interval);
});

const daily = '06:00-22:00';
const late = '07:00-01:00';
const closed = '12:00-12:00';

test.each([
  { sunday: daily, at: '03T06:00', expected: true },
  { sunday: daily, at: '03T22:00', expected: false },
  { sunday: '00:00-00:00', at: '03T23:59', expected: true },
  { sunday: closed, at: '03T12:00', expected: false },
  { sunday: '-', at: '03T12:00', expected: undefined },
  // After midnight, the evening before counts, whether the new day is known or not.
  { sunday: late, at: '04T00:30', expected: true },
  { sunday: late, monday: daily, at: '04T00:30', expected: true },
  { sunday: closed, monday: late, at: '04T00:30', expected: false },
  { monday: late, at: '04T00:30', expected: undefined },
  { monday: late, at: '04T01:00', expected: false },
  { monday: daily, at: '04T00:30', expected: false },
  // Of the next day nothing is known: shops may be closed on it.
  { sunday: daily, at: '04T12:00', expected: undefined },
])('Sunday $sunday, Monday $monday, on $at: $expected', ({ sunday, monday, at, expected }) => {
  const days = Object.entries({ '2026-05-03': sunday, '2026-05-04': monday }).flatMap(([known, hours]) => {
    const [OpeningTime, ClosingTime] = hours?.split('-') ?? [];
    return hours ? [StoreOpeningHoursRec({ Date: known, OpeningTime, ClosingTime })] : [];
  });
  expect(isOpen(days, `2026-05-${at}:00`)?.isOpen).toBe(expected);
});

test.each([
  { zone: 'America/New_York', at: '15:59', expected: true },
  { zone: 'America/New_York', at: '16:00', expected: false },
  { zone: 'Europe/Kyiv', at: '22:59', expected: true },
])('abroad, the shops’ clock counts: $zone, $at', ({ zone, at, expected }) => {
  vi.stubEnv('TZ', zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  const hours = StoreOpeningHoursRec({ Date: day, OpeningTime: '06:00', ClosingTime: '22:00' });
  expect(isOpen([hours], `${day}T${at}:00`)?.isOpen).toBe(expected);
});
