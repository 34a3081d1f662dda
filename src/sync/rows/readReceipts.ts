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

/** What was read on this phone, as far as the back end does not know of it. */
export async function readReceipts(): Promise<Notification_Sync_CallbackRec[]> {
  const where = { IsRead: true, IsSyncedToServer: false };
  const rows = await LocalNotification.rows({ where, limit: mostSentRows });
  return rows.map((row) => Notification_Sync_CallbackRec(row));
}

/** The back end has taken the receipts, and has sent its notifications. */
export async function saveNotifications(
  receipts: readonly Notification_Sync_CallbackRec[],
  notifications: readonly Notification_SyncRec[],
): Promise<void> {
  const { NotificationQueueId } = LocalNotification.column;
  const sent = joinSql(
    receipts.map((receipt) => sql`${receipt.NotificationQueueId}`),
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
