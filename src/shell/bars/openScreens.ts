import { NotificationList } from '../../notifications/screens.ts';
import { navigate, openAddress } from '../../runtime/navigation.ts';

// Screens of later modules, which the bars open.

export const openStoreMap = (InitialStoreId: number) =>
  openAddress(`/Zivrana/StoreMap?InitialStoreId=${InitialStoreId}&IsFromMenu=False`);

export const openNotificationList = () => navigate(NotificationList);

export const openScanScreen = () => openAddress('/Zivrana/ScanScreen');
