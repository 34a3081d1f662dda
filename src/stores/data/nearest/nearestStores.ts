import type { GeoLocationRec } from '../../../model/stores/GeoLocationRec.ts';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { CalculateDistance } from './CalculateDistance.ts';

const { DefaultLat, DefaultLong, LocationLat, LocationLng } = storeVariables;

/** All stores that are in service. */
export const activeStores = (): Promise<LocalMapsStore2Rec[]> =>
  LocalMapsStore2.rows({ where: { IsActive: true } });

export const isKnown = ({ Latitude, Longitude }: GeoLocationRec) => Latitude !== 0 && Longitude !== 0;

/** In metres; 0 when one of the places is not known. */
export const distanceBetween = (from: GeoLocationRec, to: GeoLocationRec) =>
  isKnown(from) && isKnown(to)
    ? CalculateDistance({ lat: from.Latitude, lon: from.Longitude }, { lat: to.Latitude, lon: to.Longitude })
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

/** In place of a point that is not known, the middle of the map. */
const knownOrMiddle = (Location: GeoLocationRec): GeoLocationRec =>
  isKnown(Location) ? Location : { Latitude: DefaultLat.peek(), Longitude: DefaultLong.peek() };

/** Where the phone was last. */
export const lastPlace = (): GeoLocationRec => ({
  Latitude: LocationLat.value,
  Longitude: LocationLng.value,
});

/** Where the shopper is taken to be: where the phone was last, or else at their own store. */
export const presumedPlace = (own?: GeoLocationRec, last = lastPlace()): GeoLocationRec =>
  knownOrMiddle(own && !isKnown(last) ? own : last);

/** The active stores around a point, nearest first. */
export const GetClosestStores = async (Location: GeoLocationRec, Max: number) =>
  sortByDistance(await activeStores(), knownOrMiddle(Location)).slice(0, Max);

/** The stores around the shopper, as far as the phone knows where that is. */
export async function GetNearestStoresForUser2(Count = 5): Promise<LocalMapsStore2Rec[]> {
  LocalMapsStore2.follow();
  const last = lastPlace();
  const own = await LocalMapsStore2.get(await customersStoreId());
  return GetClosestStores(presumedPlace(own, last), Count);
}
