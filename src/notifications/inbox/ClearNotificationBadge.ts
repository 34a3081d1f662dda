import { iconBadge } from '../../platform/app/iconBadge.ts';

/** The shopper has seen what is new. */
export async function ClearNotificationBadge(): Promise<void> {
  await (await iconBadge())?.clear();
}
