import { expect, test } from 'vitest';
import { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { listStores } from './listStores.ts';

const Warszawa = { Latitude: 52.23, Longitude: 21.01 };
const Kraków = { Latitude: 50.06, Longitude: 19.94 };

const stores = [
  LocalMapsStore2Rec({ StoreId: 1, Code: '101', City: 'Kraków', Street: 'Długa 5', ...Kraków }),
  LocalMapsStore2Rec({ StoreId: 2, Code: '102', City: 'Warszawa', Street: 'Krakowska 12', ...Warszawa }),
  LocalMapsStore2Rec({ StoreId: 3, Code: '103', City: 'Żory', Street: 'Łąkowa 7' }),
  LocalMapsStore2Rec({ StoreId: 4, Code: '104', City: 'Warszawa', Street: 'Długa 80', ...Warszawa }),
];

const list = (Filter: string, StoreCode = '') => listStores(stores, { Filter, from: Warszawa, StoreCode });

test.each([
  { Filter: '', found: [2, 4, 1] },
  { Filter: 'kr', found: [2, 4, 1] },
  { Filter: 'krakow', found: [1, 2] },
  { Filter: 'ul. Długa 5, Warszawa', found: [4] },
  { Filter: 'zory lakowa', found: [3] },
  { Filter: '%%%', found: [] },
  { Filter: 'a b', found: [2, 4, 1] },
  { Filter: '     ', found: [2, 4, 1] },
  { Filter: 'Kraków, Długa', found: [1] },
])('"$Filter" lists $found', ({ Filter, found }) => {
  expect(list(Filter).map(({ Id }) => Id)).toEqual(found);
});

test('a street of that name comes before a town with a word like it', () => {
  const towns = [
    LocalMapsStore2Rec({ StoreId: 1, City: 'Nowy Targ', Street: 'Polna 1', ...Warszawa }),
    LocalMapsStore2Rec({ StoreId: 2, City: 'Kraków', Street: 'Targowa 2', ...Kraków }),
  ];
  const listed = listStores(towns, { Filter: 'Targowa', from: Warszawa, StoreCode: '' });
  expect(listed.map(({ Id }) => Id)).toEqual([2, 1]);
});

test('a row tells the address, the whole metres, and whether it is the own store', () => {
  expect(list('Długa', '104')).toMatchObject([
    { Id: 4, Name: 'Warszawa, Długa 80', Distance: 0, IsDefault: true },
    { Id: 1, Name: 'Kraków, Długa 5', Distance: 252_566, IsDefault: false },
  ]);
  expect(list('Długa').some(({ IsDefault }) => IsDefault)).toBe(false);
});
