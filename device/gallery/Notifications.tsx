/*
 * Shows the list of notifications and, below it, two single notifications that differ in the Id
 * they look up, 1 and 99. Only the second gets a refresh callback, which resolves at once and
 * loads nothing.
 */
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { StoredNotification } from '../../src/notifications/details/StoredNotification.tsx';
import { NotificationList } from '../../src/notifications/inbox/NotificationList.tsx';
import { texts } from '../../src/runtime/values/texts.ts';

const t = texts({ 'pl-PL': { title: 'Powiadomienia' }, 'en-001': { title: 'Notifications' } });

export const Notifications = () => (
  <Layout_Zivrana title={t.title}>
    <div class="stack">
      <NotificationList />
      <StoredNotification where={{ Id: 1 }} />
      <StoredNotification where={{ Id: 99 }} RefreshInApp={async () => {}} />
    </div>
  </Layout_Zivrana>
);
