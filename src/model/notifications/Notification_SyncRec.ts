import { boolean, dateTime, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** An in-app notification as the back end delivers it. */
export const Notification_SyncRec = record('Notification_SyncRec', {
  /** This delivery to this customer. */
  NotificationQueueId: longInteger(),
  MessagePreview: text(),
  Title: text(),
  TopImageUrl: text(),
  /** HTML. */
  MessageText: text(),
  SentOn: required(dateTime()),
  /** The notification itself: push messages name it. */
  NotificationId: longInteger(),
  IsRead: boolean(),
});
export type Notification_SyncRec = RecordOf<typeof Notification_SyncRec>;

/** Tells the back end that the customer has read a notification. */
export const Notification_Sync_CallbackRec = record('Notification_Sync_CallbackRec', {
  NotificationQueueId: longInteger(),
  ReadOn: dateTime(),
});
export type Notification_Sync_CallbackRec = RecordOf<typeof Notification_Sync_CallbackRec>;
