import { now } from '../../runtime/dateTime.ts';
import { boolean, dateTime, longInteger, text } from '../../runtime/fields.ts';
import { type RecordOf, record } from '../../runtime/record.ts';
import { table } from '../../runtime/table.ts';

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

/** Stores what is not there yet. A notification that came before keeps its row, and its reading with it. */
export async function CreateNotifications(
  LocalNotificationList: readonly LocalNotificationRec[],
): Promise<void> {
  for (const notification of [...LocalNotificationList]) {
    const { NotificationQueueId } = notification;
    const [stored] = await LocalNotification.rows({ where: { NotificationQueueId }, limit: 1 });
    if (!stored) await LocalNotification.create(notification);
  }
}

export async function Notification_MarkRead(LocalNotificationId: number): Promise<void> {
  await LocalNotification.update({
    ...(await LocalNotification.get(LocalNotificationId)),
    IsRead: true,
    ReadOn: now(),
  });
}

export const ClearInAppNotification = () => LocalNotification.deleteAll();
