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
});

const inTurn = turns();

/** Stores what is not there yet. A notification that came before keeps its row, and its reading with it. */
export const CreateNotifications = (LocalNotificationList: readonly LocalNotificationRec[]) =>
  inTurn(async () => {
    const rows = await LocalNotification.rows({ limit: -1 });
    const known = new Set(rows.map(({ NotificationQueueId }) => NotificationQueueId));
    const isNew = ({ NotificationQueueId: id }: LocalNotificationRec) => !known.has(id) && known.add(id);
    await LocalNotification.createOrUpdateAll(LocalNotificationList.filter(isNew));
  });

export const Notification_MarkRead = (LocalNotificationId: number) =>
  LocalNotification.change(
    { IsRead: true, ReadOn: now() },
    LocalNotification.column.Id.is(LocalNotificationId),
  );
