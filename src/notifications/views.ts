/*
 * Binds each screen to its component through a dynamic import, which loads the module when the
 * function is called.
 */
import { drawScreen } from '../runtime/screen.ts';
import { NotificationDetails, NotificationList } from './screens.ts';

drawScreen(NotificationList, () => import('./inbox/Inbox.tsx').then((module) => module.Inbox));
drawScreen(NotificationDetails, () =>
  import('./details/NotificationDetails.tsx').then((module) => module.NotificationDetails),
);
