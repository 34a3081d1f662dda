import { DefaultNotification } from '../../model/notifications/DefaultNotification.ts';
import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { readField } from '../../runtime/values/fields.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';

const isSilent = (message: unknown) => Object(message).messageID !== undefined;

function receive(message: unknown): void {
  if (isSilent(message)) return;
  const notice = readField(DefaultNotification, message);
  if (notice.Title) showNews(notice.Title, FeedbackMessage_Type.Info);
}

/** While the component is there, a push message shows its title. */
export const usePushNotices = () =>
  useWork('usePushNotices', async (left) => {
    const messaging = await pushMessaging();
    if (!messaging || left.aborted) return;
    const end = messaging.listen((message) => background('push notice', () => receive(message)));
    left.addEventListener('abort', end);
  });
