import { cipherKey } from '../../platform/cipherKey.ts';
import type { Locale } from '../../runtime/values/texts.ts';
import { keepCardCopy } from './cardCopy.ts';
import { storedCardNumber } from './cardNumber.ts';
import { OfferReturn } from './cardNumberCipher.ts';
import { type CustomerColumns, changeCustomer, inCustomersTurn } from './changeCustomer.ts';
import {
  LocalCustomerStructRec,
  type LocalHouseholdHostStructRec,
  type LocalStoreStructRec,
} from './customerStructures.ts';
import { GetLocalCustomer, LocalCustomer, LocalCustomerRec } from './LocalCustomer.ts';

const customerColumns = async (customer: LocalCustomerStructRec): Promise<CustomerColumns> => ({
  ...customer,
  CardNumber: await storedCardNumber(customer.CardNumber),
});

export const storeColumns = (store: LocalStoreStructRec): CustomerColumns => ({
  StoreId: store.StoreId,
  StoreCode: store.Code,
  StoreName: store.Name,
  StoreStreet: store.Street,
  StoreZipCode: store.ZipCode,
  StoreCity: store.City,
  StoreIsClosed: store.IsClosed,
  StoreOpenFrom: store.OpenFrom,
  StoreOpenTo: store.OpenTo,
  StoreOpeningHourSynchronizat: store.OpeningHourSynchronization,
  StoreIsInRefurbishment: store.IsInRefurbishment,
});

export const hostColumns = async (host: LocalHouseholdHostStructRec): Promise<CustomerColumns> => ({
  HostCustomerId: host.CustomerId,
  HostExternalId: host.ExternalId,
  HostCardNumber: await storedCardNumber(host.CardNumber),
});

/** Takes a whole row as well: columns that do not belong to the structure stay as they are. */
export const LocalCustomer_Set = (customer: Partial<LocalCustomerStructRec>) =>
  changeCustomer(() => customerColumns(LocalCustomerStructRec(customer)));

/**
 * Writes the customer, the store and the household's host in one go. `kept` gives the columns that stay as they are
 * in the row.
 */
export const LocalCustomer_SetRecord = (
  customer: LocalCustomerStructRec,
  store: LocalStoreStructRec,
  host: LocalHouseholdHostStructRec,
  kept: (row: LocalCustomerRec) => CustomerColumns,
) =>
  changeCustomer(async (row) => ({
    ...(await customerColumns(customer)),
    ...storeColumns(store),
    ...(await hostColumns(host)),
    ...kept(row),
  }));

export const SetDefaultLocale = (Locale: Locale) => changeCustomer(() => ({ Locale }));
export const SetLegalDocumentToApprove = (isToShow: boolean) =>
  changeCustomer(() => ({ IsNewLegalDocumentsToApprove: isToShow }));

async function clear(): Promise<void> {
  await LocalCustomer.deleteAll();
  keepCardCopy(LocalCustomerRec());
}

export const LocalCustomer_Clear = () => inCustomersTurn(clear);

/** Brings the card's copy up to date with the row, which may be newer after a sudden end. */
export const renewCardCopy = () =>
  inCustomersTurn(async () => {
    const customer = await GetLocalCustomer();
    if (!customer) return;
    const isLost = customer.CardNumber && !(await OfferReturn(customer.CardNumber));
    // The key is lost, so only the back end still knows the number.
    if (isLost && !(await cipherKey()).isPassing) return clear();
    keepCardCopy(customer);
  });
