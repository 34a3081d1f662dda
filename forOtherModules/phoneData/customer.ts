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

/** Takes back the choice of a store. The empty store counts as closed, so that no screen shows it as open. */
export const LocalStore_Clear = () =>
  changeCustomer(() => storeColumns(LocalStoreStructRec({ IsClosed: true })));

export const SetDefaultStore = (StoreId: number) => changeCustomer(() => ({ StoreId }));
