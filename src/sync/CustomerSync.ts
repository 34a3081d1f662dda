import { LocalCustomer_SetRecord } from '../store/customer/customerActions.ts';
import { LocalCustomerStructRec } from '../store/customer/customerStructures.ts';
import { GetLocalCustomer } from '../store/customer/LocalCustomer.ts';
import { followLanguage, untoldChoices } from './choices.ts';
import { timed } from './queue/timed.ts';
import type { CustomerDataSyncRec } from './rows/CustomerDataSyncRec.ts';

/** Writes the customer, the chosen store and the household's host as the back end holds them, but for newer choices. */
export const CustomerSync = (answer: CustomerDataSyncRec) =>
  timed('CustomerSync', () => writeCustomer(answer));

async function writeCustomer({ CustomerData, LocalStore, HouseholdHostDetails }: CustomerDataSyncRec) {
  const StoreId = LocalStore.StoreId || CustomerData.StoreId;
  await followLanguage(CustomerData);
  // An answer that names nobody must not wipe the card.
  if (CustomerData.ExternalCustomerId || CustomerData.CardNumber)
    await LocalCustomer_SetRecord(
      LocalCustomerStructRec({
        ...CustomerData,
        CustomerExternalId: CustomerData.ExternalCustomerId,
        Firstname: CustomerData.Fistname,
      }),
      { ...LocalStore, StoreId },
      HouseholdHostDetails,
      // Where the set-up of payments has begun is known to this phone alone.
      (row) => ({ BlikStartingPoint: row.BlikStartingPoint, ...untoldChoices(row) }),
    );
  const NeedLogout = CustomerData.ToLogout || CustomerData.PhoneNumberChnaged;
  return { NeedLogout, IsStoreSelected: await isStoreSelected() };
}

/** As the phone holds the customer now. */
export const isStoreSelected = async () => Boolean((await GetLocalCustomer())?.StoreId);
