import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';

export const customersStoreId = async () => (await GetLocalCustomer())?.StoreId ?? 0;
