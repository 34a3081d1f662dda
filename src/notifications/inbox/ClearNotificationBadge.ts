import { iconBadge } from '../../platform/app/iconBadge.ts';

/** Removes the number of unread notifications from the app's icon. */
export async function ClearNotificationBadge(): Promise<void> {
  await (await iconBadge())?.clear();
}
