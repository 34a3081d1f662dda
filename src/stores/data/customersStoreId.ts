import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';

export const customersStoreId = async () => (await GetLocalCustomer())?.StoreId ?? 0;
