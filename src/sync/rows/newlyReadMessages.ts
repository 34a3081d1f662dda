import {
  Notification_Sync_CallbackRec,
  type Notification_SyncRec,
} from '../../model/notifications/Notification_SyncRec.ts';
import {
  LocalNotification,
  LocalNotificationRec,
  updateNotifications,
} from '../../phoneData/content/LocalNotification.ts';
import { joinSql, sql } from '../../runtime/database/sql.ts';
import { mostSentRows } from '../queue/syncUnit.ts';

/** The messages that were read on this phone, and of which the back end does not know that. */
export async function newlyReadMessages(): Promise<Notification_Sync_CallbackRec[]> {
  const where = { IsRead: true, IsSyncedToServer: false };
  const rows = await LocalNotification.rows({ where, limit: mostSentRows });
  return rows.map((row) => Notification_Sync_CallbackRec(row));
}

/** Notes that the back end knows of these, and stores the notifications that it has sent. */
export async function saveNotifications(
  told: readonly Notification_Sync_CallbackRec[],
  notifications: readonly Notification_SyncRec[],
): Promise<void> {
  const { NotificationQueueId } = LocalNotification.column;
  const sent = joinSql(
    told.map((message) => sql`${message.NotificationQueueId}`),
    ', ',
  );
  await LocalNotification.change({ IsSyncedToServer: true }, sql`${NotificationQueueId} IN (${sent})`);
  await updateNotifications(notifications.map(toRow));
}

const toRow = ({ TopImageUrl, SentOn, ...notification }: Notification_SyncRec) =>
  LocalNotificationRec({
    ...notification,
    TopImageURL: TopImageUrl,
    ReceivedOn: SentOn,
    // Read on another phone: there is nothing to report.
    ReadOn: notification.IsRead ? SentOn : undefined,
    IsSyncedToServer: notification.IsRead,
  });
