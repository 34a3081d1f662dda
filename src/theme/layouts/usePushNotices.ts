import { useEffect } from 'preact/hooks';
import { DefaultNotification } from '../../model/notifications/DefaultNotification.ts';
import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { readField } from '../../runtime/values/fields.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';

const isSilent = (message: unknown) => Object(message).messageID !== undefined;

function receive(message: unknown): void {
  if (isSilent(message)) return;
  const notice = readField(DefaultNotification, message);
  if (notice.Title) showNews(notice.Title, FeedbackMessage_Type.Info);
}

/** While the component is there, a push message shows its title. */
export function usePushNotices(): void {
  useEffect(() => {
    const left = new AbortController();
    background('usePushNotices', async () => {
      const messaging = await pushMessaging();
      if (messaging && !left.signal.aborted)
        left.signal.addEventListener(
          'abort',
          messaging.listen((message) => background('push notice', () => receive(message))),
        );
    });
    return () => left.abort();
  }, []);
}
