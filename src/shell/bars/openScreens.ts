import { navigate, openAddress } from '../../runtime/navigation.ts';
import { StoreMap } from '../../stores/screens.ts';

export const openStoreMap = (InitialStoreId: number) =>
  navigate(StoreMap, { InitialStoreId, IsFromMenu: false });

// Screens of later modules, which the bars open.

export const openNotificationList = () => openAddress('/Zivrana/NotificationList');

export const openScanScreen = () => openAddress('/Zivrana/ScanScreen');
