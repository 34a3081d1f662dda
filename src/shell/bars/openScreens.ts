import { NotificationList } from '../../notifications/screens.ts';
import { ScanScreen } from '../../offers/screens.ts';
import { navigate } from '../../runtime/navigation.ts';
import { StoreMap } from '../../stores/screens.ts';

export const openStoreMap = (InitialStoreId: number) =>
  navigate(StoreMap, { InitialStoreId, IsFromMenu: false });

export const openNotificationList = () => navigate(NotificationList);

export const openScanScreen = () => navigate(ScanScreen);
