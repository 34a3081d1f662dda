import { StoredNotification, type StoredNotificationEvents } from './StoredNotification.tsx';

interface NotificationProps extends Pick<StoredNotificationEvents, 'MarkAsRead'> {
  LocalNotificationId: number;
}

/** Shows the notification with this id in the phone's database. */
export const Notification = ({ LocalNotificationId, MarkAsRead }: NotificationProps) => (
  <StoredNotification key={LocalNotificationId} where={{ Id: LocalNotificationId }} MarkAsRead={MarkAsRead} />
);
