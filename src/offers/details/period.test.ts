/*
 * Checks that both forms of each rule, the function for a row that was read and the condition for
 * the database, change at the same moments. A test writes its rows once, then moves the faked
 * clock from one boundary to the next and compares the names that each form picks. The clock must
 * be set before either form is used, since both take the current day or time from signals.
 */
import { effect } from '@preact/signals-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalCarousel } from '../../phoneData/offers/LocalCarousel.ts';
import { currentTime } from '../../runtime/values/clock.ts';
import { endTonight, isCurrent, isLeafletCurrent, isLeafletOver, isOver } from './period.ts';

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await startPhone();
  return () => vi.useRealTimers();
});

/**
 * The effect is ended as soon as it has run, so the next call can again be the first to follow the
 * clock.
 */
function setClock(time: string | number): void {
  vi.setSystemTime(new Date(time));
  // The clock is set when the first effect begins to follow it.
  effect(() => void currentTime.value)();
}

async function offersAt(time: string | number) {
  setClock(time);
  // isCurrent puts the current day into the condition when it is called, so it has to be called
  // anew after each change of the clock.
  const shown = await LocalCarousel.rows({ where: isCurrent(LocalCarousel) });
  // Filters all rows, not just the shown ones: an offer that has not begun is in neither result.
  const over = (await LocalCarousel.rows()).filter(isOver);
  return { shown: shown.map(({ Name }) => Name), over: over.map(({ Name }) => Name) };
}

test('an offer holds from its first day to the end of its last one, in lists, on pages and in countdowns', async () => {
  const days = { OffersStartDate: '2027-01-01', OffersEndDate: '2027-01-10' };
  await LocalCarousel.createOrUpdateAll([
    { Name: 'ended yesterday', ...days },
    { Name: 'ends today', ...days, OffersEndDate: '2027-01-11' },
    { Name: 'begins today', OffersStartDate: '2027-01-11', OffersEndDate: '2027-01-17' },
    { Name: 'begins tomorrow', OffersStartDate: '2027-01-12', OffersEndDate: '2027-01-17' },
    { Name: 'without an end', ...days, OffersEndDate: '1900-01-01' },
    { Name: 'whose days do not count', ...days, IsIgnoreDate: true },
  ]);
  // Shown at every moment tested here: one has no end, and the other's last day is past but
  // ignored.
  const always = ['without an end', 'whose days do not count'];
  // "begins tomorrow" is missing from both, being neither begun nor over.
  const today = { shown: ['ends today', 'begins today', ...always], over: ['ended yesterday'] };
  expect(await offersAt('2027-01-11T00:00:00')).toEqual(today);
  // Midnight after the 11th. If endTonight gave nothing, the 0 would set the clock to 1970 and the
  // checks below would fail.
  const end = endTonight('2027-01-11') ?? 0;
  expect(endTonight('2027-01-12')).toBeUndefined();
  // One millisecond before the end it is still the 11th. At the end itself the 12th has begun:
  // "ends today" moves to the offers that are over, and "begins tomorrow" is shown.
  expect(await offersAt(end - 1)).toEqual(today);
  expect(await offersAt(end)).toEqual({
    shown: ['begins today', 'begins tomorrow', ...always],
    over: ['ended yesterday', 'ends today'],
  });
});

test('a leaflet can be read from its first minute to its last, in the list and on its page', async () => {
  // Times are compared as texts, which works because this form sorts in the order of time.
  const PublicationStartDate = '2027-01-04T06:00:00';
  await LocalLeaflet.createOrUpdateAll([
    { LeaftetName: 'weekly', PublicationStartDate, PublicationEndDate: '2027-01-11T20:00:00' },
    { LeaftetName: 'without an end', PublicationStartDate },
  ]);
  // Gives two lists of names: the leaflets that the query shows, then those that are over.
  const leafletsAt = async (time: string) => {
    setClock(time);
    const shown = await LocalLeaflet.rows({ where: isLeafletCurrent() });
    const over = (await LocalLeaflet.rows()).filter(isLeafletOver);
    return [shown, over].map((rows) => rows.map(({ LeaftetName }) => LeaftetName));
  };
  // A second too early, the leaflets are neither shown nor over.
  expect(await leafletsAt('2027-01-04T05:59:59')).toEqual([[], []]);
  expect(await leafletsAt('2027-01-04T06:00:00')).toEqual([['weekly', 'without an end'], []]);
  // The last moment still counts, since the query accepts an equal time and isLeafletOver wants a
  // later one. One second more moves "weekly" across.
  expect(await leafletsAt('2027-01-11T20:00:00')).toEqual([['weekly', 'without an end'], []]);
  expect(await leafletsAt('2027-01-11T20:00:01')).toEqual([['without an end'], ['weekly']]);
});
