import { longInteger, text } from '../runtime/fields.ts';
import { screen } from '../runtime/screen.ts';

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
