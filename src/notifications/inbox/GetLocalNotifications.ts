import { LocalNotification, mostSent } from '../../phoneData/content/LocalNotification.ts';
import { sql } from '../../runtime/database/sql.ts';

const { IsRead, ReceivedOn } = LocalNotification.column;

/** What the inbox shows: the unread ones first, and of each kind the newest. In a computation it is a live query. */
export const GetLocalNotifications = () =>
  LocalNotification.rows({ orderBy: sql`${IsRead}, ${ReceivedOn} DESC`, limit: mostSent });
