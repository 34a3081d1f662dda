import { afterEach, expect, test } from 'vitest';
import {
  AddMapStores,
  LocalMapsStore2,
  LocalMapsStore2Rec,
} from '../../src/phoneData/content/LocalMapsStore2.ts';
import { storeVariables } from '../../src/stores/data/location/storeVariables.ts';
import { OfflineDataSync_BySyncUnit } from '../../src/sync/OfflineDataSync_BySyncUnit.ts';
import { signIn } from '../../test/signIn.ts';
import { startPhone } from '../../test/startPhone.ts';
import { ImportStoresFromFile2 } from '../sync/stores.ts';
import { GetCurrentLocation, GetUserLocation } from './location.ts';
import { FilterStoresInRadius, GetStoresByLevel } from './nearest.ts';

afterEach(() => {
  globalThis.simulatedPhone = undefined;
});

test('a phone that does not find itself forgets where it was', async () => {
  await startPhone();
  const read = () => Promise.reject(new Error('time-out'));
  globalThis.simulatedPhone = { facilities: { PositionReader: { read } } };
  storeVariables.LocationLat.value = 52.4;
  await GetUserLocation();
  expect(storeVariables.LocationLat.value).toBe(0);
});

test('the position comes with the stores around it', async () => {
  await startPhone();
  await AddMapStores(
    [50, 52].map((Latitude, at) =>
      LocalMapsStore2Rec({ StoreId: at + 1, Latitude, Longitude: 17, IsActive: true }),
    ),
  );
  const read = () => Promise.resolve({ latitude: 52.4, longitude: 16.9 });
  globalThis.simulatedPhone = { facilities: { PositionReader: { read } } };
  expect((await GetCurrentLocation()).StoreList.map(({ StoreId }) => StoreId)).toEqual([2, 1]);
});

test.each([
  { Level: 4, Scale: 0, found: [1] },
  { Level: 4, Scale: 1, found: [1, 2] },
  { Level: 0, Scale: 0, found: [1, 2, 3] },
])('the regions of level $Level within $Scale hold $found', ({ Level, Scale, found }) => {
  const Stores = [5221, 5322, 5219].map((L4, at) => LocalMapsStore2Rec({ StoreId: at + 1, L4 }));
  const near = FilterStoresInRadius({ Level, Coordinates: 5221, Scale, Stores });
  expect(near.map(({ StoreId }) => StoreId)).toEqual(found);
});

test('a region gives its active stores, as many as the module reads at most', async () => {
  await startPhone();
  const stores = [5221, 5221, 5322].map((L4, at) =>
    LocalMapsStore2Rec({ StoreId: at + 1, L4, IsActive: true }),
  );
  await AddMapStores([...stores, LocalMapsStore2Rec({ StoreId: 4, L4: 5221 })]);
  expect(await GetStoresByLevel(4, 5221)).toHaveLength(2);
  storeVariables.SQLMaxRecords.value = 1;
  expect(await GetStoresByLevel()).toHaveLength(1);
  storeVariables.SQLMaxRecords.value = 0;
  expect(await GetStoresByLevel()).toHaveLength(3);
});

test('the range of the regions comes with the stores', async () => {
  await startPhone();
  await signIn('Anna');
  await OfflineDataSync_BySyncUnit('Store');
  const { Coordinates_Max, Coordinates_Min } = storeVariables;
  expect([Coordinates_Max.value, Coordinates_Min.value]).toEqual([5525, 4814]);
});

test('a packaged file of stores comes as Base64, whatever letters their names have', async () => {
  await startPhone();
  await ImportStoresFromFile2('');
  const file = new TextEncoder().encode(JSON.stringify([{ StoreId: 7, City: 'Łódź' }]));
  await ImportStoresFromFile2(btoa(String.fromCharCode(...file)));
  expect(await LocalMapsStore2.rows()).toMatchObject([{ StoreId: 7, City: 'Łódź' }]);
});
