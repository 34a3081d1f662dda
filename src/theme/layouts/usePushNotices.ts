import { useEffect } from 'preact/hooks';
import { DefaultNotification } from '../../model/notifications/DefaultNotification.ts';
import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { readField } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/failures.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';

const isSilent = (message: unknown) => Object(message).messageID !== undefined;

function receive(message: unknown): void {
  if (isSilent(message)) return;
  const notice = readField(DefaultNotification, message);
  if (notice.Title) showFeedback(notice.Title, FeedbackMessage_Type.Info);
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
