import { sql } from '../../runtime/database/sql.ts';
import { table } from '../../runtime/database/table.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { boolean, dateTime, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { turns } from '../../runtime/work/turns.ts';

export const LocalNotificationRec = record('LocalNotificationRec', {
  Id: longInteger(),
  /** This delivery to this customer; read receipts name it. */
  NotificationQueueId: longInteger(),
  /** The notification itself; deep links and push messages name it. */
  NotificationId: longInteger(),
  MessagePreview: text(),
  Title: text(),
  TopImageURL: text(),
  MessageText: text(),
  ReceivedOn: dateTime(),
  ReadOn: dateTime(),
  IsRead: boolean(),
  /** The back end has the read receipt. */
  IsSyncedToServer: boolean(),
});
export type LocalNotificationRec = RecordOf<typeof LocalNotificationRec>;

export const LocalNotification = table('LocalNotification', {
  physicalName: 'OSUSR_36c_LocalNotification',
  record: LocalNotificationRec,
  belongsTo: 'customer',
});

const { ReceivedOn } = LocalNotification.column;

/** Runs what writes notifications one after the other. */
export const inNotificationsTurn = turns();

/** How many the back end sends, the latest ones. The inbox shows as many. */
export const mostSent = 50;

/** Many more than the inbox shows or the back end sends. */
export const mostKept = 300;

/**
 * Adds these notifications, and corrects those that the phone has. One that was read stays read: the back end may not
 * know it yet. One that is too old to be sent again counts as read: it would stay on top of the inbox, and in its former
 * language.
 */
export const updateNotifications = (notifications: readonly LocalNotificationRec[]) =>
  inNotificationsTurn(async () => {
    const rows = await LocalNotification.rows({ orderBy: sql`${ReceivedOn} DESC`, limit: -1 });
    const stored = new Map(rows.map((row) => [row.NotificationQueueId, row]));
    const received = new Map(notifications.map((row) => [row.NotificationQueueId, row]));
    const updated = [...received.values()].map((row) =>
      withReading(row, stored.get(row.NotificationQueueId)),
    );
    const isNews = (row: LocalNotificationRec) =>
      JSON.stringify(row) !== JSON.stringify(stored.get(row.NotificationQueueId));
    const outdated = rows.filter((row) => !row.IsRead && isTooOld(row, received));
    await LocalNotification.createOrUpdateAll([
      ...updated.filter(isNews),
      // The back end does not hear of it: nobody has opened them.
      ...outdated.map((row) => ({ ...row, IsRead: true, IsSyncedToServer: true })),
    ]);
    const isUntold = ({ IsRead, IsSyncedToServer }: LocalNotificationRec) => IsRead && !IsSyncedToServer;
    const old = rows.slice(mostKept).filter((row) => !isUntold(row));
    await LocalNotification.deleteEach(old.map(({ Id }) => Id));
  });

function isTooOld(row: LocalNotificationRec, received: ReadonlyMap<number, LocalNotificationRec>) {
  if (received.size < mostSent || received.has(row.NotificationQueueId)) return false;
  return [...received.values()].every(({ ReceivedOn: since }) => row.ReceivedOn < since);
}

function withReading(row: LocalNotificationRec, stored?: LocalNotificationRec): LocalNotificationRec {
  if (!stored?.IsRead) return { ...row, Id: stored?.Id ?? 0 };
  const { Id, IsRead, ReadOn, IsSyncedToServer } = stored;
  return { ...row, Id, IsRead, ReadOn, IsSyncedToServer: IsSyncedToServer || row.IsSyncedToServer };
}

export const Notification_MarkRead = (id: number) =>
  inNotificationsTurn(() =>
    LocalNotification.change({ IsRead: true, ReadOn: now() }, LocalNotification.column.Id.is(id)),
  );
