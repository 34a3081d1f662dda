import { ZivranaHeader as StoreBarAndBell } from '../../src/components/bars/ZivranaHeader.tsx';
import { to } from '../../src/runtime/navigation/navigation.ts';
import { NotificationList } from '../../src/screens/notifications.ts';
import { useStoreAndBell } from '../../src/shell/bars/useStoreAndBell.ts';

/** Store bar and bell for a page with a layout of its own. */
export const ZivranaHeader = () => (
  <StoreBarAndBell {...useStoreAndBell()} OnNotificationClick={() => to(NotificationList)} />
);
