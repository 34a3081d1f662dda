/*
 * Supplies the store bar and the bell with their contents and tap handlers. `readBars` reads the
 * unread messages and the customer's store from the phone's data, and the hook loads them through
 * `useData`, so a header must cope with missing values at first.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import type { ZivranaHeaderProps } from '../../components/bars/ZivranaHeader.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { LocalNotification } from '../../phoneData/content/LocalNotification.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { currentPlace, to } from '../../runtime/navigation/navigation.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { NotificationList } from '../../screens/notifications.ts';
import { StoreMap } from '../../screens/stores.ts';
import { isStoreToCome } from '../../sync/isStoreToCome.ts';

async function readBars() {
  // The limit also caps the counter: 70 unread messages are counted as 50.
  const [GetNewNotifications, customer] = await Promise.all([
    LocalNotification.rows({ where: { IsRead: false }, limit: 50 }),
    GetLocalCustomer(),
  ]);
  return {
    unread: GetNewNotifications.length,
    StoreId: customer?.StoreId ?? 0,
    StoreName: customer?.StoreName ?? '',
  };
}

function OnNotificationBellClick(): Onward {
  // The inbox is on show already.
  if (currentPlace.peek()?.screen.name === NotificationList.name) return undefined;
  // Stands after the check, so a tap on the bell within the inbox is not reported.
  logTap('Notification list');
  return to(NotificationList);
}

/** The contents and handlers of the store bar and the bell. */
export function useStoreAndBell(): ZivranaHeaderProps {
  const bars = useData(readBars, { isOptional: true }).value;
  const StoreBarOnClick = async () => {
    const tap = { CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'My store' };
    SaveEvent(tap, 'geo_pin', { pin: 'true' });
    // A tap may come before the data are there; they are then read on the spot.
    const { StoreId } = bars ?? (await readBars());
    return to(StoreMap, { InitialStoreId: StoreId });
  };
  // StoreName is undefined before the data arrive, null where `isStoreToCome` holds for the store,
  // and otherwise the stored name.
  return {
    NotificationCounter: bars?.unread,
    StoreName: bars && isStoreToCome(bars.StoreId) ? null : bars?.StoreName,
    OnStoreBarClick: StoreBarOnClick,
    OnNotificationClick: OnNotificationBellClick,
  };
}
