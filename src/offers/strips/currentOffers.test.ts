/*
 * Checks the condition from isCurrent against a real table while a faked clock moves over
 * midnight. Five offers with different periods are stored once, and their names are read back at
 * three times.
 */
import { effect } from '@preact/signals-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { isCurrent } from './currentOffers.ts';

beforeEach(async () => {
  // Timeouts stay real, as just the date and the intervals are faked. This comes before
  // startPhone, so that intervals started there are faked too.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  await startPhone();
  return () => vi.useRealTimers();
});

test('an offer is shown from its first day to its last, both included', async () => {
  await LocalJ4y.createOrUpdateAll(
    [
      ['over', '2027-01-01', '2027-01-10'],
      ['ends today', '2027-01-05', '2027-01-11'],
      ['begins today', '2027-01-11', '2027-01-17'],
      ['to come', '2027-01-12', '2027-01-17'],
      ['without an end', '2027-01-01', '1900-01-01'],
    ].map(([Name, OffersStartDate, OffersEndDate]) => ({ Name, OffersStartDate, OffersEndDate })),
  );
  const leave = effect(() => void currentDay.value);
  const shownAt = async (time: string) => {
    vi.setSystemTime(new Date(time));
    // Setting the time fires no timer by itself; this runs the next interval, so that currentDay
    // can notice the new date.
    vi.advanceTimersToNextTimer();
    return (await LocalJ4y.rows({ where: isCurrent(LocalJ4y) })).map(({ Name }) => Name);
  };
  expect(await shownAt('2027-01-11T00:00:00')).toEqual(['ends today', 'begins today', 'without an end']);
  expect(await shownAt('2027-01-11T23:58:59')).toEqual(['ends today', 'begins today', 'without an end']);
  expect(await shownAt('2027-01-12T00:00:00')).toEqual(['begins today', 'to come', 'without an end']);
  leave();
});
