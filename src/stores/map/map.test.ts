import { beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { changeCustomer } from '../../phoneData/customer/changeCustomer.ts';
import { storeVariables } from '../data/location/storeVariables.ts';
import { MapOfStores } from './MapOfStores.ts';

const store = (StoreId: number, Latitude: number) =>
  LocalMapsStore2Rec({ StoreId, Latitude, Longitude: 21, City: 'Warszawa', Street: 'Polna', IsActive: true });

let map: InstanceType<typeof MapOfStores>;
const shown = () => map.markers.LeafletStoresList.value.map(({ Id }) => Id);

beforeEach(async () => {
  await startPhone();
  await AddMapStores([store(1, 52), store(2, 52.01), store(3, 52.02), store(4, 54), store(5, 0)]);
  await changeCustomer(() => ({ StoreId: 1 }));
  storeVariables.DefaultStoreNearestStoresCount.value = 2;
  map = new MapOfStores();
});

test('opens on a store with its details, among the neighbours of the own one', async () => {
  await map.showStore(1, true);
  expect(map.start.value).toMatchObject({ Latitude: 52 });
  expect(map.StoreLocation.value).toMatchObject({ StoreId: 1, Name: 'Warszawa, Polna' });
  expect(map.ShowPane.value).toBe(true);
  expect(shown()).toEqual([1, 2]);
});

test.each([
  { name: 'a move of 10 km', look: () => map.markers.OnCameraMovedHandler(at(52.0899)), hasAll: false },
  { name: 'a longer move', look: () => map.markers.OnCameraMovedHandler(at(52.0901)), hasAll: true },
  { name: 'a look from further away', look: () => map.markers.OnZoomOutHandler(), hasAll: true },
  { name: 'a store that is not among them', look: () => map.showStore(3, true), hasAll: true },
])('$name brings all stores: $hasAll', async ({ look, hasAll }) => {
  await map.showStore(1, true);
  await look();
  expect(shown()).toEqual(hasAll ? [1, 2, 3, 4] : [1, 2]);
});

test('without a store it opens where the phone was last, or in the middle, and never in the sea', async () => {
  await map.showStore(0, false);
  expect(map.start.value?.Latitude).toBeCloseTo(52.2297);
  expect(map.ShowPane.value).toBe(false);
  storeVariables.LocationLat.value = 54;
  storeVariables.LocationLng.value = 21;
  const other = new MapOfStores();
  await other.showStore(0, false);
  expect(other.start.value).toMatchObject({ Latitude: 54 });
});

const at = (Latitude: number) => ({ Latitude, Longitude: 21 });
