import { expect, test } from 'vitest';
import { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { describeProduct } from './describeProduct.ts';
import { PriceCheckStructRec } from './productRecords.ts';

const price = PriceCheckStructRec({ ProductIndex: '7', ProductName: 'Masło', PromoPrice: 4.99 });
const store = LocalMapsStore2Rec({
  City: 'Opole',
  Street: 'Polna 1',
  Code: '1001',
  Latitude: 50,
  Longitude: 18,
});
const stock = {
  CurrentLocation: { Latitude: 50.001, Longitude: 18 },
  IsCurrentLocalization: true,
  StockList: [
    StockAvailableForStoreRec({ Code: 'another name', Count: 3, CountItems: 3, Distance: 9 }),
    StockAvailableForStoreRec({ Code: '1004', Count: 5 }),
  ],
};

test('the first row of the stock is the scanned store, and the others are those around it', () => {
  const { DefaultStore, StockList } = describeProduct({ price, store, stock, isOwn: true });
  const own = { Name: 'Opole, Polna 1', Code: '1001', Count: 3, Distance: 111, IsDefault: true };
  expect(DefaultStore).toMatchObject(own);
  expect(StockList).toMatchObject([{ Code: '1004', Count: 5 }]);
});

test('fields without an answer are empty, and without a position there is no distance', () => {
  expect(describeProduct({ price })).toMatchObject({ Name: 'Masło', PromoPrice: 4.99, StockList: [] });
  const nowhere = { ...stock, IsCurrentLocalization: false, CurrentLocation: { Latitude: 0, Longitude: 0 } };
  expect(describeProduct({ price, store, stock: nowhere }).DefaultStore.Distance).toBe(0);
});
