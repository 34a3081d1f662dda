import { NotificationList } from '../../notifications/screens.ts';
import { navigate, openAddress } from '../../runtime/navigation.ts';
import { StoreMap } from '../../stores/screens.ts';

export const openStoreMap = (InitialStoreId: number) =>
  navigate(StoreMap, { InitialStoreId, IsFromMenu: false });

export const openNotificationList = () => navigate(NotificationList);

/** A screen of a later module. */
export const openScanScreen = () => openAddress('/Zivrana/ScanScreen');
