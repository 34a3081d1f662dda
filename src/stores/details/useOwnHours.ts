import type { LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { currentDay, currentTime } from '../../runtime/values/clock.ts';
import { hoursAround, ownStoreHours, refreshOwnStoreHours } from '../data/hours/ownStoreHours.ts';

/** Today's hours of the customer's own store, also when the app stays open over night. */
export function useOwnHours(customer: LocalCustomerRec) {
  const refresh = async () => {
    // Reading both makes it ask again every day, and when the connection is back.
    if (currentDay.value && isOnline.value) await refreshOwnStoreHours();
  };
  useData(refresh, { isOptional: true, inputs: [customer.StoreId] });
  return hoursAround(ownStoreHours(customer), currentTime.value);
}
