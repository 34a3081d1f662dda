import { LocalCustomer_SetRecord } from '../phoneData/customer/customerActions.ts';
import { LocalCustomerStructRec } from '../phoneData/customer/customerStructures.ts';
import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { followLanguage, untoldChoices } from './choices.ts';
import { timed } from './queue/timed.ts';
import type { CustomerDataSyncRec } from './rows/CustomerDataSyncRec.ts';

/**
 * Writes the customer, the chosen store and the household's host as the back end holds them, but for newer choices. An
 * answer that is no longer as asked may not know of them, although the back end has heard of them since.
 */
export const CustomerSync = (answer: CustomerDataSyncRec, isAsAsked = () => true) =>
  timed('CustomerSync', () => writeCustomer(answer, isAsAsked));

async function writeCustomer(answer: CustomerDataSyncRec, isAsAsked: () => boolean) {
  const { CustomerData, LocalStore, HouseholdHostDetails } = answer;
  const StoreId = LocalStore.StoreId || CustomerData.StoreId;
  if (isAsAsked()) await followLanguage(CustomerData);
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
      (row) => (isAsAsked() ? { BlikStartingPoint: row.BlikStartingPoint, ...untoldChoices(row) } : row),
    );
  const NeedLogout = CustomerData.ToLogout || CustomerData.PhoneNumberChnaged;
  return { NeedLogout, IsStoreSelected: await isStoreSelected() };
}

/** As the phone holds the customer now. */
export const isStoreSelected = async () => Boolean((await GetLocalCustomer())?.StoreId);
