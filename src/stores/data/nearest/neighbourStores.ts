import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetClosestStores } from './nearestStores.ts';

const { DefaultStoreNearestStores, DefaultStoreNearestStoresCount } = storeVariables;

/** The stores around the customer's own one. They are found once, and anew after a change of store. */
export async function GetNearestStoresForDefaultStore(): Promise<LocalMapsStore2Rec[]> {
  const StoreId = await customersStoreId();
  const [nearest] = DefaultStoreNearestStores.peek();
  if (nearest?.StoreId !== StoreId) DefaultStoreNearestStores.value = await storesAround(StoreId);
  return DefaultStoreNearestStores.peek();
}

async function storesAround(StoreId: number): Promise<LocalMapsStore2Rec[]> {
  const [store] = await LocalMapsStore2.rows({ where: { StoreId }, limit: 1 });
  return store ? GetClosestStores(store, DefaultStoreNearestStoresCount.peek()) : [];
}
