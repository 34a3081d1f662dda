import { to } from '../../runtime/navigation/navigation.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { ZivranaHeader as StoreBarAndBell } from '../../theme/bars/ZivranaHeader.tsx';
import { useStoreAndBell } from './useStoreAndBell.ts';

/** Store bar and bell for a page with a layout of its own. */
export const ZivranaHeader = () => (
  <StoreBarAndBell {...useStoreAndBell()} OnNotificationClick={() => to(NotificationList)} />
);
