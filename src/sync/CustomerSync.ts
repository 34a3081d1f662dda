import { LocalCustomer_SetRecord } from '../phoneData/customer/customerActions.ts';
import { LocalCustomerStructRec } from '../phoneData/customer/customerStructures.ts';
import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { followLanguage, untoldChoices } from './choices.ts';
import { timed } from './queue/timed.ts';
import type { CustomerDataSyncRec } from './rows/CustomerDataSyncRec.ts';

/**
 * Writes the customer, the chosen store and the household's host as the back end holds them. Choices that the answer
 * may not know yet stay.
 */
export const CustomerSync = (answer: CustomerDataSyncRec, isCurrent = () => true) =>
  timed('CustomerSync', () => writeCustomer(answer, isCurrent));

async function writeCustomer(answer: CustomerDataSyncRec, isCurrent: () => boolean) {
  const { CustomerData, LocalStore, HouseholdHostDetails } = answer;
  const StoreId = LocalStore.StoreId || CustomerData.StoreId;
  if (isCurrent()) await followLanguage(CustomerData);
  // An answer without a customer must not delete the card.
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
      (row) =>
        isCurrent() ? { BlikStartingPoint: row.BlikStartingPoint, ...untoldChoices(row, CustomerData) } : row,
    );
  const NeedLogout = CustomerData.ToLogout || CustomerData.PhoneNumberChnaged;
  return { NeedLogout, IsStoreSelected: await isStoreSelected() };
}

/** As the phone holds the customer now. */
export const isStoreSelected = async () => Boolean((await GetLocalCustomer())?.StoreId);
