/*
 * Opens the same screens as barScreens.ts, with the same inputs, but through `navigate` where that
 * one uses `to`.
 */
import { navigate } from '../../runtime/navigation/navigation.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { ScanScreen } from '../../screens/offers.ts';
import { StoreMap } from '../../screens/stores.ts';

export const openStoreMap = (InitialStoreId: number) =>
  navigate(StoreMap, { InitialStoreId, IsFromMenu: false });

export const openNotificationList = () => navigate(NotificationList);

export const openScanScreen = () => navigate(ScanScreen);
