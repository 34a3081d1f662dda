import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetClosestStores } from './nearestStores.ts';

const { DefaultStoreNearestStores, DefaultStoreNearestStoresCount } = storeVariables;

/** Finds the stores around the customer's own one, and keeps them. Without such a store, all stays as it was. */
export async function CalculateNearestStoresForDefaultStore(): Promise<boolean> {
  const StoreId = await customersStoreId();
  const [own] = await LocalMapsStore2.rows({ where: { StoreId }, limit: 1 });
  if (own)
    DefaultStoreNearestStores.value = await GetClosestStores(own, DefaultStoreNearestStoresCount.peek());
  return own !== undefined;
}

/** The stores around the customer's own one. They are found once, and anew after a change of store. */
export async function GetNearestStoresForDefaultStore(): Promise<LocalMapsStore2Rec[]> {
  const StoreId = await customersStoreId();
  const [nearest] = DefaultStoreNearestStores.peek();
  const hasStore = nearest?.StoreId === StoreId || (await CalculateNearestStoresForDefaultStore());
  return hasStore ? DefaultStoreNearestStores.peek() : [];
}
