import { ScanScreen } from '../../offers/screens.ts';
import { navigate, openAddress } from '../../runtime/navigation.ts';
import { StoreMap } from '../../stores/screens.ts';

export const openStoreMap = (InitialStoreId: number) =>
  navigate(StoreMap, { InitialStoreId, IsFromMenu: false });

export const openScanScreen = () => navigate(ScanScreen);

/** A screen of a later module. */
export const openNotificationList = () => openAddress('/Zivrana/NotificationList');
