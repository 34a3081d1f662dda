import { afterEach, expect, test } from 'vitest';
import { LocalMapsStore2, LocalMapsStore2Rec } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { storeVariables } from '../../src/stores/data/location/storeVariables.ts';
import { startPhone } from '../../test/startPhone.ts';
import { ImportStoresFromFile2 } from '../sync/stores.ts';
import { GetUserLocation } from './location.ts';
import { FilterStoresInRadius } from './nearest.ts';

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

test.each([
  { Level: 4, Scale: 0, found: [1] },
  { Level: 4, Scale: 1, found: [1, 2] },
  { Level: 0, Scale: 0, found: [1, 2, 3] },
])('the regions of level $Level within $Scale hold $found', ({ Level, Scale, found }) => {
  const Stores = [5221, 5322, 5219].map((L4, at) => LocalMapsStore2Rec({ StoreId: at + 1, L4 }));
  const near = FilterStoresInRadius({ Level, Coordinates: 5221, Scale, Stores });
  expect(near.map(({ StoreId }) => StoreId)).toEqual(found);
});

test('a packaged file of stores comes as Base64, whatever letters their names have', async () => {
  await startPhone();
  await ImportStoresFromFile2('');
  const file = new TextEncoder().encode(JSON.stringify([{ StoreId: 7, City: 'Łódź' }]));
  await ImportStoresFromFile2(btoa(String.fromCharCode(...file)));
  expect(await LocalMapsStore2.rows()).toMatchObject([{ StoreId: 7, City: 'Łódź' }]);
});
