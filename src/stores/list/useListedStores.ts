import { type ReadonlySignal, useComputed } from '@preact/signals';
import { GetLocalCustomer, LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { ChecksMapStoreDateIfLoad } from '../../sync/stores/ChecksMapStoreDateIfLoad.ts';
import { activeStores, presumedPlace } from '../data/nearest/nearestStores.ts';
import { listStores } from './listStores.ts';

/** The stores on the phone that the list shows. When there are none, they are fetched. */
export function useListedStores(Filter: ReadonlySignal<string>) {
  const stores = useData(activeStores);
  const customer = useData(async () => (await GetLocalCustomer()) ?? LocalCustomerRec());
  const arrival = useData(ChecksMapStoreDateIfLoad, { isOptional: true });

  const ListOfStore = useComputed(() => {
    if (!stores.value?.length || !customer.value) return undefined;
    const { StoreId, StoreCode } = customer.value;
    const from = presumedPlace(stores.value.find((store) => store.StoreId === StoreId));
    return listStores(stores.value, { Filter: Filter.value, from, StoreCode });
  });
  /** No store has come, and none is on its way. */
  const hasFailed = useComputed(
    () => stores.value?.length === 0 && !stores.pending.value && !arrival.pending.value,
  );
  return { ListOfStore, hasFailed, askAgain: arrival.refresh };
}
