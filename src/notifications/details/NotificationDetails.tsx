import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { Notification_MarkRead } from '../../store/content/LocalNotification.ts';
import { synchronized } from '../../sync/queue/syncQueue.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { Notification } from './Notification.tsx';
import { NotificationDeepLinkToSpecificId } from './NotificationDeepLinkToSpecificId.tsx';

const t = texts({ 'pl-PL': { title: 'Powiadomienia' }, 'en-001': { title: 'Notifications' } });

function goToInbox() {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'NotificationList' });
  return navigate(NotificationList, {}, 'SlideFromLeft');
}

interface Inputs {
  LocalNotificationId: number;
  NotificationId: number;
}

/** One notification. It counts as read from now on, and the next synchronisation tells the back end. */
export function NotificationDetails({ LocalNotificationId, NotificationId }: Inputs) {
  useEffect(() => logPageView('NotificationDetails'), []);
  useBackKey(goToInbox);
  return (
    <Layout_Zivrana title={t.title} EventHeaderLeft={goToInbox}>
      {LocalNotificationId || !NotificationId ? (
        <Notification LocalNotificationId={LocalNotificationId} MarkAsRead={Notification_MarkRead} />
      ) : (
        <NotificationDeepLinkToSpecificId
          NotificationId={NotificationId}
          MarkAsRead={Notification_MarkRead}
          RefreshInApp={() => synchronized(MainSyncUnit.InApp)}
        />
      )}
    </Layout_Zivrana>
  );
}
