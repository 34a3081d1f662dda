import { StoredNotification, type StoredNotificationEvents } from './StoredNotification.tsx';

interface NotificationProps extends Pick<StoredNotificationEvents, 'MarkAsRead'> {
  LocalNotificationId: number;
}

/** The notification in one row of this phone. */
export const Notification = ({ LocalNotificationId, MarkAsRead }: NotificationProps) => (
  <StoredNotification key={LocalNotificationId} where={{ Id: LocalNotificationId }} MarkAsRead={MarkAsRead} />
);
