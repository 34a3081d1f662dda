import { DefaultNotification } from '../../model/notifications/DefaultNotification.ts';
import { openDeepLink } from '../../platform/app/openExternal.ts';
import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { readFields } from '../../runtime/values/fields.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { NotificationList } from '../../screens/notifications.ts';

const isSilent = (message: unknown) => Object(message).messageID !== undefined;

/** Nothing else is read: the push service delivers every value as a text, lists as well. */
const { Title, DeepLink } = DefaultNotification.fields;

function receive(message: unknown): void {
  if (isSilent(message)) return;
  const push = readFields({ Title, DeepLink }, message, 'push message');
  const open = () => (push.DeepLink ? openDeepLink(push.DeepLink) : to(NotificationList));
  if (push.Title) showNews(push.Title, FeedbackMessage_Type.Info, open);
}

/** Hidden sections keep their frames, so several may be there. Only the first one listens for all. */
const frames = new Set<AbortSignal>();

/** Shows the title of each push message that arrives while the component is there. A tap on it opens the message. */
export const usePushNotices = () =>
  useWork('usePushNotices', async (left) => {
    frames.add(left);
    left.addEventListener('abort', () => frames.delete(left));
    const messaging = await pushMessaging();
    if (!messaging || left.aborted) return;
    const isFirst = () => frames.values().next().value === left;
    const hear = (message: unknown) => isFirst() && receive(message);
    left.addEventListener(
      'abort',
      messaging.listen((message) => background('push notice', () => hear(message))),
    );
  });
