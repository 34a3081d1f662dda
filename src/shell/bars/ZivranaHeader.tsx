import { ZivranaHeader as StoreBarAndBell } from '../../theme/bars/ZivranaHeader.tsx';
import { openNotificationList } from './openScreens.ts';
import { useStoreAndBell } from './useStoreAndBell.ts';

/** Store bar and bell for a page with a layout of its own. */
export const ZivranaHeader = () => (
  <StoreBarAndBell {...useStoreAndBell()} OnNotificationClick={openNotificationList} />
);
