import { cipherKey } from '../../platform/cipherKey.ts';
import type { Locale } from '../../runtime/values/texts.ts';
import { keepCardCopy } from './cardCopy.ts';
import { storedCardNumber } from './cardNumber.ts';
import { OfferReturn } from './cardNumberCipher.ts';
import { type CustomerColumns, changeCustomer, inTurn } from './changeCustomer.ts';
import {
  LocalCustomerStructRec,
  LocalHouseholdHostStructRec,
  LocalStoreStructRec,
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

/** Takes a whole customer's row too: what does not belong to the structure stays as it is. */
export const LocalCustomer_Set = (customer: Partial<LocalCustomerStructRec>) =>
  changeCustomer(() => customerColumns(LocalCustomerStructRec(customer)));

/** Writes the customer, the store and the household's host in one go, but for what is kept of the row as it is. */
export const LocalCustomer_SetRecord = (
  customer = LocalCustomerStructRec(),
  store = LocalStoreStructRec(),
  host = LocalHouseholdHostStructRec(),
  kept: (row: LocalCustomerRec) => CustomerColumns = () => ({}),
) =>
  changeCustomer(async (row) => ({
    ...(await customerColumns(customer)),
    ...storeColumns(store),
    ...(await hostColumns(host)),
    ...kept(row),
  }));

export const SetDefaultLocale = (Locale: Locale) => changeCustomer(() => ({ Locale }));
export const SetLegalDocumentToApprove = (ToShow: boolean) =>
  changeCustomer(() => ({ IsNewLegalDocumentsToApprove: ToShow }));

async function clear(): Promise<void> {
  await LocalCustomer.deleteAll();
  keepCardCopy(LocalCustomerRec());
}

export const LocalCustomer_Clear = () => inTurn(clear);

/** Brings the card's copy to the row, which a sudden end may have left newer. */
export const renewCardCopy = () =>
  inTurn(async () => {
    const customer = await GetLocalCustomer();
    if (!customer) return;
    const isLost = customer.CardNumber && !(await OfferReturn(customer.CardNumber));
    // Its key has gone, and only the back end can tell the number again.
    if (isLost && !(await cipherKey()).isPassing) return clear();
    keepCardCopy(customer);
  });
