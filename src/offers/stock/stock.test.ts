import { beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { PrepareStoreForStockChecker } from './PrepareStoreForStockChecker.ts';

const store = (StoreId: number, Latitude: number) =>
  LocalMapsStore2Rec({
    StoreId,
    Code: `${1000 + StoreId}`,
    Latitude,
    Longitude: 21,
    IsActive: StoreId !== 4,
  });

/** From south to north. The fourth is out of service. */
const stores = [1, 2, 3, 4, 5, 6, 7, 8].map((id) => store(id, 52 + id / 100));

beforeEach(async () => {
  await startPhone();
  await AddMapStores(stores);
});

test.each([
  { name: 'around the store', about: store(1, 52.01), shopper: 0, codes: '1001,1002,1003,1005,1006,1007' },
  {
    name: 'around the shopper',
    about: store(1, 52.01),
    shopper: 52.08,
    codes: '1001,1008,1007,1006,1005,1003',
  },
  {
    name: 'of one out of service',
    about: store(4, 52.04),
    shopper: 0,
    codes: '1004,1003,1005,1002,1006,1001',
  },
  { name: 'of none', about: LocalMapsStore2Rec(), shopper: 52.08, codes: '' },
])('asks for the stock $name', async ({ about, shopper, codes }) => {
  const { StoreCodeList, StockList } = await PrepareStoreForStockChecker({
    CurrentLocation: { Latitude: shopper, Longitude: shopper && 21 },
    IsCurrentLocalization: shopper > 0,
    ScannedStore: about,
  });
  expect(StoreCodeList).toBe(codes);
  expect(StockList.map(({ Code }) => Code).join(',')).toBe(codes);
});
