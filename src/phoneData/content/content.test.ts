/*
 * Checks the stored content against a phone that is started afresh for each test. The notification
 * tests drive `updateNotifications` and `Notification_MarkRead` through the real table, including
 * the case where both run at once. The others check that repeated writes keep a single row, and
 * how phone numbers are spaced out.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { addSeconds } from '../../runtime/values/dateTime.ts';
import { LocalHouseholdInvitation, LocalHouseholdInvitation_Set } from './LocalHouseholdInvitation.ts';
import { LocalLastSync, SetLastSync } from './LocalLastSync.ts';
import {
  LocalNotification,
  LocalNotificationRec,
  mostKept,
  Notification_MarkRead,
  updateNotifications,
} from './LocalNotification.ts';

beforeEach(() => startPhone());

test('a notification that comes again is corrected, and stays read', async () => {
  const first = LocalNotificationRec({ NotificationQueueId: 4, Title: 'first' });
  // Both entries have queue id 4, and the map in `updateNotifications` keeps the later one, so a
  // single row with Id 1 is made.
  await updateNotifications([first, { ...first, Title: 'twice in one delivery' }]);
  const found = await LocalNotification.rows();
  const reading = Promise.withResolvers<void>();
  // It is read just when the correction has looked at it.
  vi.spyOn(LocalNotification, 'rows').mockImplementationOnce(async () => {
    // The correction holds the turn at this moment, so the reading queues behind it. Awaiting it
    // here would block both for good, which is why the test waits for `reading` afterwards.
    void Notification_MarkRead(1).then(reading.resolve);
    return found;
  });
  await updateNotifications([{ ...first, Title: 'corrected' }]);
  await reading.promise;
  const rows = await LocalNotification.rows();
  // The correction wrote the row from an unread snapshot, and the reading came after it. Without
  // the shared turn, that write could have undone the reading.
  expect(rows).toMatchObject([{ Id: 1, Title: 'corrected', IsRead: true, IsSyncedToServer: false }]);
  // No row has Id 99, so nothing changes and no row is made.
  await Notification_MarkRead(99);
  expect(await LocalNotification.rows()).toEqual(rows);

  const second = LocalNotificationRec({ NotificationQueueId: 5 });
  await updateNotifications([second]);
  // The stored copy is unread, so the reading that the back end sends is taken over.
  await updateNotifications([{ ...second, IsRead: true, IsSyncedToServer: true }]);
  expect(await LocalNotification.rows({ where: { IsRead: false } })).toEqual([]);
});

test('old notifications go, unless the back end has still to hear that they were read', async () => {
  // `ReceivedOn` grows by a second with each number, so higher numbers are newer.
  const sent = (at: number, IsRead = false) =>
    LocalNotificationRec({
      NotificationQueueId: at,
      ReceivedOn: addSeconds('2027-01-01T08:00:00', at),
      IsRead,
    });
  await updateNotifications([
    sent(1),
    sent(2, true),
    ...Array.from({ length: mostKept }, (_, at) => sent(at + 3)),
  ]);
  // Pruning looks at the rows read before the write, so the first call leaves all 302. This one
  // sorts them newest first and looks past the first 300, at 2 and 1: 1 goes, while 2 was read and
  // not yet reported, and stays.
  await updateNotifications([]);
  const rows = await LocalNotification.rows();
  expect(rows).toHaveLength(mostKept + 1);
  expect(rows[0]).toMatchObject({ NotificationQueueId: 2 });
});

test('there is one row for an invitation, and one for the last run of a unit', async () => {
  await LocalHouseholdInvitation_Set(LocalHouseholdInvitation.record());
  await LocalHouseholdInvitation_Set({ ...LocalHouseholdInvitation.record(), HostName: 'Jan' });
  expect(await LocalHouseholdInvitation.rows()).toMatchObject([{ HostName: 'Jan' }]);
  const LastSync = await SetLastSync('J4U');
  expect(await LocalLastSync.rows()).toMatchObject([{ SyncUnit: 'J4U', LastSync }]);
  // The second argument puts the time back to the start value in the same row.
  await SetLastSync('J4U', true);
  expect(await LocalLastSync.rows()).toMatchObject([{ SyncUnit: 'J4U', LastSync: '1900-01-01T00:00:00' }]);
});

// Nine bare digits count as a Polish number, while `+376312345` keeps its own prefix because of
// the plus sign. The expected texts are typed with plain spaces, which become non-breaking ones
// before the comparison.
test.each([
  ['48501502503', '+48 501 502 503'],
  ['+48 501502503', '+48 501 502 503'],
  ['380501502503', '+380 501 502 503'],
  ['600100200', '+48 600 100 200'],
  ['+376312345', '+376 312 345'],
  ['12015550123', '+1 201 555 0123'],
  ['4915112345678', '+49 151 123 456 78'],
  ['', ''],
])('writes "%s" as "%s"', (phone, written) =>
  expect(FromatPhone(phone)).toBe(written.replaceAll(' ', '\u00a0')),
);
