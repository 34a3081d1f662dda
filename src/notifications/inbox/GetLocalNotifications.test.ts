import { expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalNotification, LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import { GetLocalNotifications } from './GetLocalNotifications.ts';

/** The hours in which so many notifications have arrived, the newest first. */
const hours = (count: number) => Array.from({ length: count }, (_, at) => 70 - at);
const received = (hour: number) =>
  `2027-01-${String(1 + Math.floor(hour / 24)).padStart(2, '0')}T${String(hour % 24).padStart(2, '0')}:00:00`;

test('the inbox begins with everything unread, and ends with the newest that were read', async () => {
  await startPhone();
  const rows = (count: number, IsRead: boolean) =>
    hours(count).map((hour) => LocalNotificationRec({ ReceivedOn: received(hour), IsRead }));
  await LocalNotification.createOrUpdateAll([...rows(40, true), ...rows(30, false)].reverse());
  const shown = (await GetLocalNotifications()).map(({ IsRead, ReceivedOn }) => [IsRead, ReceivedOn]);
  expect(shown).toEqual([
    ...hours(30).map((hour) => [false, received(hour)]),
    ...hours(20).map((hour) => [true, received(hour)]),
  ]);
});
