import { textSearch } from '../../common/textSearch.ts';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { distanceBetween, sortByDistance } from '../data/nearest/nearestStores.ts';
import { StoreListItemRec } from '../data/storeRecords.ts';
import { storeName } from '../storeName.ts';

/** A row of the list, with today's hours. */
export type ListedStore = StoreListItemRec & Pick<LocalMapsStore2Rec, 'OpeningTime' | 'ClosingTime'>;

/** Shorter words, such as "ul." and "5", do not narrow a search. Without any longer one there is none. */
const shortestWord = 3;
const rowsShown = 20;

export const isSearch = (Filter: string) => textSearch(Filter, shortestWord).words.length > 0;

/**
 * The stores with the most of the words in their address: those whose town and street fit best first, a town before a
 * street, then the nearest. A word that no store has, such as "street", spoils nothing.
 */
export function findStores(stores: readonly LocalMapsStore2Rec[], Filter: string, from: GeoLocationRec) {
  const { count, rank } = textSearch(Filter, shortestWord);
  const counted = stores.map((store) => ({ store, found: count(`${store.City} ${store.Street}`) }));
  const most = counted.reduce((highest, { found }) => Math.max(highest, found), 0);
  if (!most) return [];
  return counted
    .filter(({ found }) => found === most)
    .map(({ store }) => {
      const town = rank(store.City);
      return { ...store, Distance: distanceBetween(from, store), town, fit: town + rank(store.Street) };
    })
    .sort((one, other) => other.fit - one.fit || other.town - one.town || one.Distance - other.Distance);
}

interface Listing {
  /** The search text. A short one lists the nearest stores. */
  Filter: string;
  from: GeoLocationRec;
  /** Of the customer's own store. */
  StoreCode: string;
}

export function listStores(stores: readonly LocalMapsStore2Rec[], listing: Listing): ListedStore[] {
  const { Filter, from, StoreCode } = listing;
  const listed = isSearch(Filter) ? findStores(stores, Filter, from) : sortByDistance(stores, from);
  return listed.slice(0, rowsShown).map((store) => ({
    ...StoreListItemRec({
      ...store,
      Id: store.StoreId,
      Name: storeName(store),
      DisplayName: storeName(store),
      IsDefault: store.Code === StoreCode,
    }),
    OpeningTime: store.OpeningTime,
    ClosingTime: store.ClosingTime,
  }));
}
