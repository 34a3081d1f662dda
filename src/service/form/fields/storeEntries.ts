import { LocalMapsStore2 } from '../../../phoneData/content/LocalMapsStore2.ts';
import { GetLocalCustomer } from '../../../phoneData/customer/LocalCustomer.ts';
import { customersStoreId } from '../../../stores/data/customersStoreId.ts';
import {
  activeStores,
  GetNearestStoresForUser2,
  lastPlace,
  presumedPlace,
} from '../../../stores/data/nearest/nearestStores.ts';
import { findStores, isSearch } from '../../../stores/list/listStores.ts';
import { storeName } from '../../../stores/storeName.ts';

/** A store as the menu offers it: its code, and where it is. */
export interface StoreEntry {
  Value: string;
  Text: string;
}

export const storeEntry = (store: { Code: string; City: string; Street: string }) => ({
  Value: store.Code,
  Text: storeName(store),
});

const mostFound = 20;

/** The store with this code; undefined when the phone does not know it. */
export async function findStoreEntry(Code: string): Promise<StoreEntry | undefined> {
  const [store] = await LocalMapsStore2.rows({ where: { Code, IsActive: true }, limit: 1 });
  return store && storeEntry(store);
}

export interface GatheredStores {
  /** The customer's own; undefined when none is chosen. */
  own: StoreEntry | undefined;
  /** The own one first, then those around. */
  offered: StoreEntry[];
}

/** The stores that the form offers. `useData` asks again when the customer or the stores change. */
export async function gatherStores(): Promise<GatheredStores> {
  const [customer, around] = await Promise.all([GetLocalCustomer(), GetNearestStoresForUser2(mostFound)]);
  const own = customer?.StoreCode
    ? storeEntry({ Code: customer.StoreCode, City: customer.StoreCity, Street: customer.StoreStreet })
    : undefined;
  const nearest = around.map(storeEntry);
  const isOwn = ({ Value, Text }: StoreEntry) => Value === own?.Value && Text === own.Text;
  return { own, offered: [...(own ? [own] : []), ...nearest.filter((entry) => !isOwn(entry))] };
}

/** Finds the same stores as the list of stores; undefined while the text is too short for a search. */
export async function searchStores(SearchStoreText: string): Promise<StoreEntry[] | undefined> {
  if (!isSearch(SearchStoreText)) return undefined;
  const last = lastPlace();
  const [stores, ownId] = await Promise.all([activeStores(), customersStoreId()]);
  const from = presumedPlace(
    stores.find(({ StoreId }) => StoreId === ownId),
    last,
  );
  return findStores(stores, SearchStoreText, from).slice(0, mostFound).map(storeEntry);
}
