import { sql } from '../../runtime/database/sql.ts';
import { LocalNotification } from '../../store/content/LocalNotification.ts';

const { IsRead, ReceivedOn } = LocalNotification.column;

/** What the inbox shows: the unread ones first, and of each kind the newest. In a computation it is a live query. */
export const GetLocalNotifications = () =>
  LocalNotification.rows({ orderBy: sql`${IsRead}, ${ReceivedOn} DESC`, limit: 50 });
