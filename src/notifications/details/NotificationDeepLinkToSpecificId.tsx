import { StoredNotification, type StoredNotificationEvents } from './StoredNotification.tsx';

interface NotificationDeepLinkToSpecificIdProps extends StoredNotificationEvents {
  NotificationId: number;
}

/** Shows the notification that a push message names. The message may come before the notification. */
export const NotificationDeepLinkToSpecificId = (props: NotificationDeepLinkToSpecificIdProps) => (
  <StoredNotification
    key={props.NotificationId}
    where={{ NotificationId: props.NotificationId }}
    {...props}
  />
);
