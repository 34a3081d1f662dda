import { StoredNotification, type StoredNotificationEvents } from './StoredNotification.tsx';

interface NotificationDeepLinkToSpecificIdProps extends StoredNotificationEvents {
  NotificationId: number;
}

/** The notification that a push message names, which may be there before its notification is. */
export const NotificationDeepLinkToSpecificId = (props: NotificationDeepLinkToSpecificIdProps) => (
  <StoredNotification
    key={props.NotificationId}
    where={{ NotificationId: props.NotificationId }}
    {...props}
  />
);
