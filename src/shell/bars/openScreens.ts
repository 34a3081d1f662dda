import { openAddress } from '../../runtime/navigation.ts';

// Screens of later modules, which the bars open.

export const openStoreMap = (InitialStoreId: number) =>
  openAddress(`/Zivrana/StoreMap?InitialStoreId=${InitialStoreId}&IsFromMenu=False`);

export const openNotificationList = () => openAddress('/Zivrana/NotificationList');

export const openScanScreen = () => openAddress('/Zivrana/ScanScreen');
