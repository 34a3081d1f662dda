import { textSearch } from '../../../common/textSearch.ts';
import { LocalMapsStore2 } from '../../../store/content/LocalMapsStore2.ts';
import { GetLocalCustomer } from '../../../store/customer/LocalCustomer.ts';
import { GetNearestStoresForUser2 } from '../../../stores/data/nearest/nearestStores.ts';

/** A store as the menu offers it: its code, and where it is. */
export interface StoreEntry {
  Value: string;
  Text: string;
}

export const storeEntry = ({ Code, City, Street }: { Code: string; City: string; Street: string }) => ({
  Value: Code,
  Text: `${City}, ${Street}`,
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

/** What the form knows of stores. In a computation it is a live query. */
export async function gatherStores(): Promise<GatheredStores> {
  const [customer, around] = await Promise.all([GetLocalCustomer(), GetNearestStoresForUser2(mostFound)]);
  const own = customer?.StoreCode
    ? storeEntry({ Code: customer.StoreCode, City: customer.StoreCity, Street: customer.StoreStreet })
    : undefined;
  const nearest = around.map(storeEntry);
  const isOwn = ({ Value, Text }: StoreEntry) => Value === own?.Value && Text === own.Text;
  return { own, offered: [...(own ? [own] : []), ...nearest.filter((entry) => !isOwn(entry))] };
}

/** The stores that one means with these words. Those in a city of that name come first. */
export async function searchStores(SearchStoreText: string): Promise<StoreEntry[]> {
  const { finds, rank } = textSearch(SearchStoreText);
  const stores = await LocalMapsStore2.rows({ where: { IsActive: true } });
  return stores
    .filter(({ City, Street }) => finds(`${City} ${Street}`))
    .sort((one, other) => rank(other.City) - rank(one.City))
    .slice(0, mostFound)
    .map(storeEntry);
}
