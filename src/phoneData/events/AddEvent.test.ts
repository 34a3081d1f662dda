/*
 * Checks how an event gets from `AddEvent` into its table and out again once it is sent.
 * `AddEvent` returns before anything is written, so the tests poll the table until a row appears.
 * The table of cases covers how an event is completed with columns of the offer it refers to.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { ownerOfData, userOfSession } from '../../runtime/calls/session.ts';
import { noDate } from '../../runtime/values/dateTime.ts';
import { LocalCarousel } from '../offers/LocalCarousel.ts';
import { LocalJ4y } from '../offers/LocalJ4y.ts';
import { LocalQorm } from '../offers/LocalQorm.ts';
import { AddEvent } from './AddEvent.ts';
import type { EventStructRec } from './EventStructRec.ts';
import { ClearSynchronizedEvents, LocalCustomerEvent } from './LocalCustomerEvent.ts';

beforeEach(() => startPhone());

async function recorded(event: Partial<EventStructRec>) {
  AddEvent(event);
  // `waitUntil` repeats until the result is truthy, so an empty table has to give false: an empty
  // array would end the wait at once.
  const [row] = await vi.waitUntil(async () => {
    const rows = await LocalCustomerEvent.rows();
    return rows.length > 0 && rows;
  });
  return row;
}

test('stores the event as it was at the call, with its time and its user', async () => {
  userOfSession.value = 17;
  ownerOfData.value = 17;
  const event = { Message: 'My store', ItemIndex: 4 };
  AddEvent(event);
  // `AddEvent` has already made its own record of the event, so this change must not show in the
  // row.
  event.Message = 'changed';
  // The write is put off, so the table is still empty here.
  expect(await LocalCustomerEvent.rows()).toEqual([]);
  // The user leaves before the write. The row must still name 17, which was read during the call.
  userOfSession.value = 0;
  const [row] = await vi.waitUntil(async () => {
    const rows = await LocalCustomerEvent.rows();
    return rows.length > 0 && rows;
  });
  expect(row).toMatchObject({ Message: 'My store', ItemIndex: 4, UserId: 17, OfferIdExt: '' });
  // The event brought no time, so it got that of the call; five seconds allow for a slow run.
  expect(Date.parse(row?.EventDateTime ?? '')).toBeGreaterThan(Date.now() - 5000);
});

const offer = { SppId: 5, ActionId: 6, OfferIdExt: 'X1', OffersStartDate: '2027-01-01', LeafletId: 3 };
/**
 * The offer's start date lands in `OffersStartDate` when the product finds it, and in
 * `ActionStartDate` when the action does. The other of the two stays `noDate`.
 */
const byProduct = { OfferIdExt: 'X1', OffersStartDate: '2027-01-01', ActionStartDate: noDate };
const byAction = { OfferIdExt: 'X1', OffersStartDate: noDate, ActionStartDate: '2027-01-01' };

// The last two cases find no offer: one has neither product nor action, the other has no offer
// type. The event's own `SPPId` is kept all the same.
test.each([
  {
    event: { CustomerEventOfferType: 'qorm', SPPId: 5 },
    row: { ...byProduct, LeafletWeekName: 'W1', LeafletId: 3 },
  },
  { event: { CustomerEventOfferType: 'qorm', ActionId: 6 }, row: { ...byAction, LeafletWeekName: 'W1' } },
  // The product decides alone, also when it is not found.
  {
    event: { CustomerEventOfferType: 'qorm', SPPId: 99, ActionId: 6 },
    row: { OfferIdExt: '', LeafletId: 0 },
  },
  {
    event: { CustomerEventOfferType: 'j4y', SPPId: 5 },
    row: { ...byProduct, LeafletWeekName: '', LeafletId: 0 },
  },
  { event: { CustomerEventOfferType: 'carousel', ActionId: 6 }, row: { ...byAction, LeafletId: 3 } },
  { event: { CustomerEventOfferType: 'carousel' }, row: { OfferIdExt: '' } },
  { event: { SPPId: 5 }, row: { OfferIdExt: '', SPPId: 5 } },
] as const)('completes $event with its offer', async ({ event, row }) => {
  // All three tables hold the same offer, but only this one has a week name, so `W1` shows that
  // the event's type chose the table.
  await LocalQorm.create({ ...offer, LeafletWeekName: 'W1' });
  await LocalJ4y.create(offer);
  await LocalCarousel.create(offer);
  expect(await recorded(event)).toMatchObject(row);
});

test('only what was sent is removed', async () => {
  await LocalCustomerEvent.createOrUpdateAll([{ Message: 'sent' }, { Message: 'waiting' }]);
  const [sent] = await LocalCustomerEvent.rows({ where: { Message: 'sent' } });
  // The same event is passed twice, which must do no harm, and the one still waiting must survive
  // for the next sending.
  await ClearSynchronizedEvents(sent ? [sent, sent] : []);
  expect(await LocalCustomerEvent.rows()).toMatchObject([{ Message: 'waiting' }]);
});
