/*
 * Checks the order and the length of what GetLocalNotifications returns on a started phone. The
 * first test writes rows straight into the table; the second has them come through two
 * synchronisations.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { customers } from '../../../backend/customers/customers.ts';
import { messages } from '../../../backend/messages/messages.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalNotification, LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import { OfflineDataSync_BySyncUnit } from '../../sync/OfflineDataSync_BySyncUnit.ts';
import { newlyReadMessages } from '../../sync/rows/newlyReadMessages.ts';
import { GetLocalNotifications } from './GetLocalNotifications.ts';

/** The hours in which so many notifications have arrived, the newest first. */
const hours = (count: number) => Array.from({ length: count }, (_, at) => 70 - at);
/**
 * Counts hours from the start of the month: hour 70 falls on day 1 + 2 = 3, at 70 % 24 = 22
 * o'clock.
 */
const received = (hour: number) =>
  `2027-01-${String(1 + Math.floor(hour / 24)).padStart(2, '0')}T${String(hour % 24).padStart(2, '0')}:00:00`;

test('the inbox begins with everything unread, and ends with the newest that were read', async () => {
  await startPhone();
  const rows = (count: number, IsRead: boolean) =>
    hours(count).map((hour) => LocalNotificationRec({ ReceivedOn: received(hour), IsRead }));
  // Reversed, so that the rows go in with the oldest first and the order of insertion cannot pass
  // for the expected one.
  await LocalNotification.createOrUpdateAll([...rows(40, true), ...rows(30, false)].reverse());
  const shown = (await GetLocalNotifications()).map(({ IsRead, ReceivedOn }) => [IsRead, ReceivedOn]);
  // The limit leaves 50 of the 70 rows: all 30 unread ones, hours 70 to 41, then the 20 newest
  // read ones, hours 70 to 51. Both kinds share hours, so IsRead has to be compared before the
  // time.
  expect(shown).toEqual([
    ...hours(30).map((hour) => [false, received(hour)]),
    ...hours(20).map((hour) => [true, received(hour)]),
  ]);
});

test('weeks later, the whole inbox comes in a new language, and nothing counts as opened here', async () => {
  // Timers stay real, so that asynchronous work which waits for them still proceeds while the date
  // is moved.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  await startPhone();
  await signIn('Anna');
  await OfflineDataSync_BySyncUnit('InApp');
  vi.setSystemTime(Date.now() + 21 * 24 * 3_600_000);
  Object.assign(customers.value.find(({ firstName }) => firstName === 'Anna') ?? {}, { locale: 'en-001' });
  await OfflineDataSync_BySyncUnit('InApp');
  const shown = (await GetLocalNotifications()).map(({ Title }) => Title);
  const english = messages.map(({ title }) => title[1]);
  expect(shown).toHaveLength(50);
  // Compares the leftovers with an empty list, so that a failure prints the titles that are not
  // English.
  expect(shown.filter((title) => !english.includes(title))).toEqual([]);
  expect(await newlyReadMessages()).toEqual([]);
});
