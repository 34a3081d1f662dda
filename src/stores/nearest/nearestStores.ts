import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { LocalMapsStore2, type LocalMapsStore2Rec } from '../../store/content/LocalMapsStore2.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { CalculateDistance } from './CalculateDistance.ts';

const { DefaultLat, DefaultLong, DefaultStoreNearestStores, DefaultStoreNearestStoresCount } = storeVariables;

const isKnown = ({ Latitude, Longitude }: GeoLocationRec) => Latitude !== 0 && Longitude !== 0;

/** The open stores around a point, nearest first. A point that is not known stands for the middle of the map. */
export async function GetClosestStores({ Max = 5, Location }: { Max?: number; Location: GeoLocationRec }) {
  const middle = { Latitude: DefaultLat.peek(), Longitude: DefaultLong.peek() };
  const center = isKnown(Location) ? Location : middle;
  const ClosestStores: LocalMapsStore2Rec[] = [];
  if (!isKnown(center)) return { Success: false, FeedbackMessage: '', ClosestStores };
  const from = { lat: center.Latitude, lon: center.Longitude };
  for (const store of await LocalMapsStore2.rows({ where: { IsActive: true } }))
    if (isKnown(store))
      ClosestStores.push({
        ...store,
        Distance: CalculateDistance(from, { lat: store.Latitude, lon: store.Longitude }),
      });
  ClosestStores.sort((one, other) => one.Distance - other.Distance);
  return { Success: true, FeedbackMessage: '', ClosestStores: ClosestStores.slice(0, Max) };
}

/** The stores around the phone's last known position. */
export async function GetNearestStoresForUser2(Count = 5): Promise<LocalMapsStore2Rec[]> {
  const Location = {
    Latitude: storeVariables.LocationLat.peek(),
    Longitude: storeVariables.LocationLng.peek(),
  };
  return (await GetClosestStores({ Max: Count, Location })).ClosestStores;
}

const customersStoreId = async () => (await GetLocalCustomer())?.StoreId ?? 0;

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
