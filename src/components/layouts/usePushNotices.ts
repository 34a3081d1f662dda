import { DefaultNotification } from '../../model/notifications/DefaultNotification.ts';
import { openExternal } from '../../platform/app/openExternal.ts';
import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { readField } from '../../runtime/values/fields.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { NotificationList } from '../../screens/notifications.ts';

const isSilent = (message: unknown) => Object(message).messageID !== undefined;

function receive(message: unknown): void {
  if (isSilent(message)) return;
  const { Title, DeepLink } = readField(DefaultNotification, message);
  const open = () => (DeepLink ? openExternal(DeepLink) : to(NotificationList));
  if (Title) showNews(Title, FeedbackMessage_Type.Info, open);
}

/** Shows the title of each push message that arrives while the component is there. A tap on it opens the message. */
export const usePushNotices = () =>
  useWork('usePushNotices', async (left) => {
    const messaging = await pushMessaging();
    if (!messaging || left.aborted) return;
    const end = messaging.listen((message) => background('push notice', () => receive(message)));
    left.addEventListener('abort', end);
  });
