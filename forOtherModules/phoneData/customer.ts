import { changeCustomer } from '../../src/phoneData/customer/changeCustomer.ts';
import { hostColumns, storeColumns } from '../../src/phoneData/customer/customerActions.ts';
import {
  type LocalHouseholdHostStructRec,
  LocalStoreStructRec,
} from '../../src/phoneData/customer/customerStructures.ts';

export const LocalHouseholdHost_Set = (Host: LocalHouseholdHostStructRec) =>
  changeCustomer(() => hostColumns(Host));

export const LocalStore_Set = (LocalStore: LocalStoreStructRec) =>
  changeCustomer(() => storeColumns(LocalStore));

/** No store is chosen any more. It reads as closed, so that nobody takes it for an open one. */
export const LocalStore_Clear = () =>
  changeCustomer(() => storeColumns(LocalStoreStructRec({ IsClosed: true })));

export const SetDefaultStore = (StoreId: number) => changeCustomer(() => ({ StoreId }));
