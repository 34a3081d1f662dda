import type { GeoLocationRec } from '../../../model/stores/GeoLocationRec.ts';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { CalculateDistance2 } from './CalculateDistance.ts';

const { DefaultLat, DefaultLong, LocationLat, LocationLng } = storeVariables;

/** The active stores of a region of level 4 or 6; for any other level, all of them. */
export function GetStoresByLevel(L_level = 0, L_value = 0): Promise<LocalMapsStore2Rec[]> {
  const region = L_level === 4 ? { L4: L_value } : L_level === 6 ? { L6: L_value } : {};
  return LocalMapsStore2.rows({ where: { IsActive: true, ...region } });
}

export const isKnown = ({ Latitude, Longitude }: GeoLocationRec) => Latitude !== 0 && Longitude !== 0;

/** In metres; 0 when one of the places is not known. */
export const distanceBetween = (from: GeoLocationRec, to: GeoLocationRec) =>
  isKnown(from) && isKnown(to)
    ? CalculateDistance2(from.Latitude, from.Longitude, to.Latitude, to.Longitude)
    : 0;

/** The stores with their distances from a point, nearest first. Those without a place on the map are left out. */
export const sortByDistance = <Store extends GeoLocationRec>(
  stores: readonly Store[],
  from: GeoLocationRec,
) =>
  stores
    .filter(isKnown)
    .map((store) => ({ ...store, Distance: distanceBetween(from, store) }))
    .sort((one, other) => one.Distance - other.Distance);

/** A point that is not known stands for the middle of the map. */
const knownOrMiddle = (Location: GeoLocationRec): GeoLocationRec =>
  isKnown(Location) ? Location : { Latitude: DefaultLat.peek(), Longitude: DefaultLong.peek() };

/** Where the phone was last. */
export const lastPlace = (): GeoLocationRec => ({
  Latitude: LocationLat.value,
  Longitude: LocationLng.value,
});

/**
 * Where the shopper is taken to be: where the phone was last, or else at their own store. The stores may come to
 * the phone later than its place is asked for, so it is looked up whenever it is needed.
 */
export const presumedPlace = (own?: GeoLocationRec, last = lastPlace()): GeoLocationRec =>
  knownOrMiddle(own && !isKnown(last) ? own : last);

/** The active stores around a point, nearest first. */
export async function GetClosestStores({ Max = 5, Location }: { Max?: number; Location: GeoLocationRec }) {
  const center = knownOrMiddle(Location);
  const Success = isKnown(center);
  const stores = Success ? await GetStoresByLevel() : [];
  return { Success, FeedbackMessage: '', ClosestStores: sortByDistance(stores, center).slice(0, Max) };
}

/** The stores around the shopper, as far as the phone knows where that is. */
export async function GetNearestStoresForUser2(Count = 5): Promise<LocalMapsStore2Rec[]> {
  LocalMapsStore2.follow();
  const last = lastPlace();
  const own = await LocalMapsStore2.get(await customersStoreId());
  return (await GetClosestStores({ Max: Count, Location: presumedPlace(own, last) })).ClosestStores;
}
