import type { LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { hoursAround, ownStoreHours, refreshOwnStoreHours } from '../data/hours/ownStoreHours.ts';

/** Today's hours of the customer's own store, also when the app stays open over night. */
export function useOwnHours(customer: LocalCustomerRec) {
  const refresh = async () => {
    // Read, so that every day brings its own week, and a connection what was missed without one.
    if (currentDay.value && isOnline.value) await refreshOwnStoreHours();
  };
  useData(refresh, { isOptional: true, inputs: [customer.StoreId] });
  return hoursAround(ownStoreHours(customer), currentDay.value);
}
