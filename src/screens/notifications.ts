import { screen } from '../runtime/navigation/screen.ts';
import { longInteger, text } from '../runtime/values/fields.ts';

export const NotificationList = screen('NotificationList', {
  flow: 'Notifications',
  /** An address outside the app, to which the inbox sends the shopper on. */
  inputs: { ExternalURL: text() },
});

export const NotificationDetails = screen('NotificationDetails', {
  flow: 'Notifications',
  inputs: {
    /** The row on this phone. */
    LocalNotificationId: longInteger(),
    /** The back end's id, by which push messages name it. */
    NotificationId: longInteger(),
  },
});
