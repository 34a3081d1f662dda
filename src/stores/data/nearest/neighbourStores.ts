import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetClosestStores } from './nearestStores.ts';

const { DefaultStoreNearestStores, DefaultStoreNearestStoresCount } = storeVariables;

/** Finds the stores around the customer's own one, and keeps them. */
export async function CalculateNearestStoresForDefaultStore(): Promise<boolean> {
  const StoreId = await customersStoreId();
  const [own] = await LocalMapsStore2.rows({ where: { StoreId }, limit: 1 });
  if (!own) return false;
  const Max = DefaultStoreNearestStoresCount.peek();
  const { Success, ClosestStores } = await GetClosestStores({ Max, Location: own });
  if (Success) DefaultStoreNearestStores.value = ClosestStores;
  return Success;
}

/** The stores around the customer's own one. They are found once, and anew after a change of store. */
export async function GetNearestStoresForDefaultStore(): Promise<LocalMapsStore2Rec[]> {
  const [nearest] = DefaultStoreNearestStores.peek();
  if (nearest?.StoreId !== (await customersStoreId())) {
    DefaultStoreNearestStores.value = [];
    await CalculateNearestStoresForDefaultStore();
  }
  return DefaultStoreNearestStores.peek();
}
