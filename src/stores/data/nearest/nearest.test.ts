import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../../test/startPhone.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { changeCustomer } from '../../../phoneData/customer/changeCustomer.ts';
import { ImportStores } from '../../../sync/stores/ImportStores.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { FindNearestStore, goWithoutLocation } from './FindNearestStore.ts';
import { GetClosestStores } from './nearestStores.ts';
import { GetNearestStoresForDefaultStore } from './neighbourStores.ts';

const Warszawa = { Latitude: 52.23, Longitude: 21.01 };
const Opole = { Latitude: 50.67, Longitude: 17.92 };

const store = (StoreId: number, place: { Latitude: number; Longitude: number }, north = 0) =>
  LocalMapsStore2Rec({ StoreId, ...place, Latitude: place.Latitude + north, IsActive: true });

const read = vi.fn();
const idsOf = (stores: readonly { StoreId: number }[]) => stores.map(({ StoreId }) => StoreId);

beforeEach(async () => {
  await startPhone();
  globalThis.simulatedPhone = { facilities: { PositionReader: { read } } };
  await AddMapStores([
    store(1, Warszawa),
    store(2, Warszawa, 0.02),
    store(3, Warszawa, 0.001),
    { ...store(4, Warszawa), IsActive: false },
    store(5, { Latitude: 0, Longitude: 0 }),
    store(6, Opole),
    store(7, Opole, 0.01),
  ]);
});
afterEach(() => {
  globalThis.simulatedPhone = undefined;
  vi.useRealTimers();
});

test('the closest stores come nearest first, without those out of service', async () => {
  expect(await GetClosestStores(Warszawa, 3)).toMatchObject([
    { StoreId: 1, Distance: 0 },
    { StoreId: 3, Distance: 111 },
    { StoreId: 2, Distance: 2224 },
  ]);
});

test('the neighbours follow the customer to another store, and open and close', async () => {
  storeVariables.DefaultStoreNearestStoresCount.value = 2;
  expect(await GetNearestStoresForDefaultStore()).toEqual([]);
  await changeCustomer(() => ({ StoreId: 1 }));
  expect(idsOf(await GetNearestStoresForDefaultStore())).toEqual([1, 3]);
  await changeCustomer(() => ({ StoreId: 6 }));
  expect(idsOf(await GetNearestStoresForDefaultStore())).toEqual([6, 7]);
  await ImportStores(
    [store(7, Opole, 0.01), store(8, Opole, 0.001)].map((one) => ({ ...one, IsActive: one.StoreId === 8 })),
  );
  expect(idsOf(await GetNearestStoresForDefaultStore())).toEqual([6, 8]);
});

test.each([
  { name: 'in the own store', at: Warszawa, found: { IsDefault: true, IsInStore: true }, StoreId: 1 },
  {
    name: 'near another one',
    at: { ...Opole, Latitude: 50.665 },
    found: { IsDefault: false, IsInStore: false },
    StoreId: 6,
  },
])('a scan $name', async ({ at, found, StoreId }) => {
  await changeCustomer(() => ({ StoreId: 1 }));
  read.mockResolvedValue({ latitude: at.Latitude, longitude: at.Longitude });
  expect(await FindNearestStore()).toMatchObject({ ...found, IsPopupLocation: false, Store: { StoreId } });
});

test('a scan without a position belongs to the own store, and asks for the position', async () => {
  read.mockRejectedValue(new Error('time-out'));
  const unknown = { IsPopupLocation: true, IsInStore: false };
  expect(await FindNearestStore()).toMatchObject({ ...unknown, IsDefault: false, Store: { StoreId: 0 } });
  await changeCustomer(() => ({ StoreId: 1 }));
  expect(await FindNearestStore()).toMatchObject({ ...unknown, IsDefault: true, Store: { StoreId: 1 } });
});

test('whoever goes on without a position is asked for it again at the next visit', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  read.mockRejectedValue(new Error('time-out'));
  goWithoutLocation();
  expect(await FindNearestStore()).toMatchObject({ IsPopupLocation: false });
  vi.setSystemTime(Date.now() + 24 * 3_600_000);
  expect(await FindNearestStore()).toMatchObject({ IsPopupLocation: true });
});
