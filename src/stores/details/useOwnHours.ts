import { useSignal } from '@preact/signals';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { today } from '../../runtime/values/dateTime.ts';
import { useInterval } from '../../runtime/work/timers.ts';
import type { LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { hoursAround, ownStoreHours, refreshOwnStoreHours } from '../data/hours/ownStoreHours.ts';

const aMinute = 60_000;

/** Today's hours of the customer's own store, also when the app stays open over night. */
export function useOwnHours(customer: LocalCustomerRec) {
  const day = useSignal(today());
  useInterval(() => {
    day.value = today();
  }, aMinute);
  const refresh = async () => {
    // Read, so that every day brings its own week, and a connection what was missed without one.
    if (day.value && isOnline.value) await refreshOwnStoreHours();
  };
  useData(refresh, { isOptional: true, inputs: [customer.StoreId] });
  return hoursAround(ownStoreHours(customer), day.value);
}
