import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import './header.css';

const t = texts({
  'pl-PL': {
    notifications: (unread: number) => `Powiadomienia${unread ? `, nieprzeczytane: ${unread}` : ''}`,
  },
  'en-001': { notifications: (unread: number) => `Notifications${unread ? `, ${unread} unread` : ''}` },
});

/** A bell with the number of unread notices. */
export function NotificationBellIcon({ Number: unread = 0 }: { Number?: number }) {
  return (
    <span class="notification-bell">
      <Icon name="bell" label={t.notifications(unread)} />
      {unread > 0 && (
        <span class="notification-bell-count" aria-hidden>
          {unread}
        </span>
      )}
    </span>
  );
}
