/*
 * Looks for one row that matches the filter and draws its content, a skeleton or a message that it
 * is gone. A read that finds nothing starts look, which fetches through RefreshInApp if the caller
 * gave it. The signal hasLooked keeps the message back until that attempt has ended.
 */
import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { LocalNotification, type LocalNotificationRec } from '../../phoneData/content/LocalNotification.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { NotificationContent } from './NotificationContent.tsx';

const t = texts({
  'pl-PL': {
    gone: 'Nie mamy tego powiadomienia',
    why: 'Mogło zostać usunięte albo jeszcze nie dotarło do telefonu.',
  },
  'en-001': {
    gone: 'This notification is not available',
    why: 'It may have been deleted, or it may not have reached your phone yet.',
  },
});

export interface StoredNotificationEvents {
  /** Called when an unread notification is shown. */
  MarkAsRead?(LocalNotificationId: number): unknown;
  /** Fetches the notifications, when the phone does not have this one. */
  RefreshInApp?(): Promise<unknown>;
}

interface StoredNotificationProps extends StoredNotificationEvents {
  where: Partial<LocalNotificationRec>;
}

/** Shows a notification as soon as the phone has it. */
export function StoredNotification({ where, MarkAsRead, RefreshInApp }: StoredNotificationProps) {
  // Undefined means that there is no result yet, and an empty array that the row is not there.
  // Just the second counts as missing.
  const rows = useData(() => LocalNotification.rows({ where, limit: 1 })).value;
  const hasLooked = useSignal(false);
  const [notification] = rows ?? [];
  const isMissing = rows?.length === 0;

  // Serves both the first attempt and the retry button. The reset brings the skeleton back during
  // a retry. Without RefreshInApp there is nothing to wait for, so the message follows directly.
  const look = async () => {
    hasLooked.value = false;
    await RefreshInApp?.();
    hasLooked.value = true;
  };
  useEffect(() => {
    if (isMissing) void look();
  }, [isMissing]);
  // Depends on the id alone, so the same row coming back with IsRead changed does not run it
  // again.
  useEffect(() => {
    if (notification && !notification.IsRead) MarkAsRead?.(notification.Id);
  }, [notification?.Id]);

  if (notification) return <NotificationContent {...notification} />;
  if (!hasLooked.value) return <div class="skeleton notification-content" />;
  return (
    <BlankSlate icon="bell" title={t.gone} isFailure actions={RefreshInApp && <AgainButton again={look} />}>
      <p>{t.why}</p>
    </BlankSlate>
  );
}
