/*
 * Chooses the key by which a notification is looked up, the phone's own or the back end's, and
 * reads the row once for the page's name. The body comes from Notification or
 * NotificationDeepLinkToSpecificId, which look the row up again by the same key. Both mark it as
 * read, but just the second can fetch, since a push message may name a row the phone lacks.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { LocalNotification, Notification_MarkRead } from '../../phoneData/content/LocalNotification.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { Page } from '../../shell/Page.tsx';
import { synchronized } from '../../sync/queue/syncQueue.ts';
import { Notification } from './Notification.tsx';
import { NotificationDeepLinkToSpecificId } from './NotificationDeepLinkToSpecificId.tsx';

const t = texts({ 'pl-PL': { title: 'Powiadomienia' }, 'en-001': { title: 'Notifications' } });

function goToInbox() {
  logTap('NotificationList');
  return upTo(NotificationList);
}

interface Inputs {
  LocalNotificationId: number;
  NotificationId: number;
}

/** One notification. It counts as read from now on, and the next synchronisation tells the back end. */
export function NotificationDetails({ LocalNotificationId, NotificationId }: Inputs) {
  // The local id wins when both are given. With ids 0 and 7 the lookup goes by NotificationId 7;
  // with 0 and 0 it goes by Id 0, without a fetch.
  const isStored = LocalNotificationId || !NotificationId;
  const where = isStored ? { Id: LocalNotificationId } : { NotificationId };
  const [notification] =
    useData(() => LocalNotification.rows({ where, limit: 1 }), {
      isOptional: true,
      inputs: Object.values(where),
    }).value ?? [];
  return (
    <Page title={t.title} name={notification?.Title} page_title="NotificationDetails" back={goToInbox}>
      {isStored ? (
        <Notification LocalNotificationId={LocalNotificationId} MarkAsRead={Notification_MarkRead} />
      ) : (
        <NotificationDeepLinkToSpecificId
          NotificationId={NotificationId}
          MarkAsRead={Notification_MarkRead}
          RefreshInApp={() => synchronized(MainSyncUnit.InApp)}
        />
      )}
    </Page>
  );
}
