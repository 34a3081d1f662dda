/*
 * Runs findOffer on the tables of a test phone whose date is set to 11 January 2027. Each test
 * creates its rows first, then checks which list answers, or whether the days of the offer let it
 * through.
 */
import { effect } from '@preact/signals-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalCarousel } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { findOffer } from './findOffer.ts';

const { J4y, Qorm, Carousel } = OfferTypePage;

beforeEach(async () => {
  // Only `Date` is faked, so real timers still run while the database is awaited. It comes before
  // startPhone, so that the start already sees this day.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-11T10:00:00') });
  await startPhone();
  // Follows the day for the whole test, because the plain read in isOver does not subscribe to it.
  const leave = effect(() => void currentDay.value);
  // Vitest runs the returned function after each test.
  return () => {
    leave();
    vi.useRealTimers();
  };
});

test('an offer is read from the first of the named lists that has it', async () => {
  await LocalJ4y.create({ SppId: 5, ActionId: 6, Name: 'personal' });
  await LocalCarousel.create({ SppId: 5, ActionId: 6, Name: 'in a carousel' });
  // The order of the names decides, not that of creation: Qorm has no such row, and Carousel
  // stands before J4y.
  expect(await findOffer([Qorm, Carousel, J4y], { SppId: 5 })).toMatchObject({ Name: 'in a carousel' });
  expect(await findOffer([J4y, Carousel], { ActionId: 6 })).toMatchObject({ Name: 'personal' });
  expect(await findOffer([Qorm], { SppId: 5 })).toBeUndefined();
  // An address may name anything.
  expect(await findOffer(['toString' as OfferTypePage, ''], { SppId: 5 })).toBeUndefined();
});

// An end on the 10th is before the current day, so that offer is over; an end on the 11th is not.
// A start on the 18th changes nothing, since findOffer asks only whether an offer is over.
test.each([
  { days: { OffersEndDate: '2027-01-10' }, isThere: false },
  { days: { OffersEndDate: '2027-01-11' }, isThere: true },
  { days: { OffersStartDate: '2027-01-18', OffersEndDate: '2027-01-24' }, isThere: true },
  { days: { OffersEndDate: '1900-01-01' }, isThere: true },
  { days: { OffersEndDate: '2027-01-10', IsIgnoreDate: true }, isThere: true },
])('on 11 January, an offer with $days is there: $isThere', async ({ days, isThere }) => {
  await LocalCarousel.create({ SppId: 5, ...days });
  expect((await findOffer([Carousel], { SppId: 5 })) !== undefined).toBe(isThere);
});
