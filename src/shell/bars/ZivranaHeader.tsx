import { ZivranaHeader as StoreBarAndBell } from '../../theme/bars/ZivranaHeader.tsx';
import { toNotificationList } from './barScreens.ts';
import { useStoreAndBell } from './useStoreAndBell.ts';

/** Store bar and bell for a page with a layout of its own. */
export const ZivranaHeader = () => (
  <StoreBarAndBell {...useStoreAndBell()} OnNotificationClick={toNotificationList} />
);
