/*
 * Builds the ways to the screens behind the bars with `to`, for handlers to return.
 */
import { to } from '../../runtime/navigation/navigation.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { ScanScreen } from '../../screens/offers.ts';
import { StoreMap } from '../../screens/stores.ts';

/**
 * The caller chooses the store; IsFromMenu is fixed.
 */
export const toStoreMap = (InitialStoreId: number) => to(StoreMap, { InitialStoreId, IsFromMenu: false });

export const toNotificationList = () => to(NotificationList);

export const toScanScreen = () => to(ScanScreen);
