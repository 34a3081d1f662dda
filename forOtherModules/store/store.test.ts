import { beforeEach, expect, test } from 'vitest';
import { LocalCustomer_Set } from '../../src/store/customer/customerActions.ts';
import { LocalStoreStructRec } from '../../src/store/customer/customerStructures.ts';
import { GetLocalCustomer } from '../../src/store/customer/LocalCustomer.ts';
import { startPhone } from '../../test/startPhone.ts';
import { LocalStore_Clear, LocalStore_Set } from './customer.ts';

beforeEach(() => startPhone());

test('a cleared store reads as closed, and the customer stays', async () => {
  await LocalCustomer_Set({ Firstname: 'Ola' });
  await LocalStore_Set(LocalStoreStructRec({ StoreId: 12, Name: 'Rynek', OpenFrom: '06:00' }));
  await LocalStore_Clear();
  expect(await GetLocalCustomer()).toMatchObject({
    Firstname: 'Ola',
    StoreId: 0,
    StoreName: '',
    StoreOpenFrom: '',
    StoreIsClosed: true,
  });
});
