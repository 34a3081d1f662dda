import { expect, test } from 'vitest';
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

test.each([
  { hours: ['06:00', '22:00'], moment: `${day}T06:00:00`, expected: true },
  { hours: ['06:00', '22:00'], moment: `${day}T22:00:00`, expected: false },
  { hours: ['06:00', '01:00'], moment: `${day}T00:30:00`, expected: true },
  { hours: ['06:00', '01:00'], moment: '2026-05-04T00:30:00', expected: true },
  { hours: ['06:00', '01:00'], moment: `${day}T05:00:00`, expected: false },
  { hours: ['00:00', '00:00'], moment: `${day}T23:59:59`, expected: true },
  { hours: ['08:00', '08:00'], moment: `${day}T12:00:00`, expected: false },
  { hours: ['', ''], moment: `${day}T12:00:00`, expected: undefined },
  // Of the next day nothing is known: shops may be closed on it.
  { hours: ['06:00', '22:00'], moment: '2026-05-04T12:00:00', expected: undefined },
])('hours $hours of 3 May, at $moment: $expected', ({ hours: [from = '', to = ''], moment, expected }) => {
  expect(isOpen(day, from, to, moment)).toBe(expected);
});
