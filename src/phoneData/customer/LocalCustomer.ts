import { table } from '../../runtime/database/table.ts';
import { boolean, date, dateTime, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { Locale } from '../../runtime/values/texts.ts';

export const LocalCustomerRec = record('LocalCustomerRec', {
  Id: longInteger(),
  /** The set-up of one-click payments was started from the menu, not from the card. */
  BlikStartingPoint: boolean(),
  CustomerExternalId: text(),
  /** Enciphered. `LocalCardNumber_Get` gives the number. */
  CardNumber: text(),
  Firstname: text(),
  HostCustomerId: longInteger(),
  HostExternalId: text(),
  /** Enciphered like the customer's own. */
  HostCardNumber: text(),
  IsBlikFullSetUp: boolean(),
  IsBlikPaymentOn: boolean(),
  IsBlikForceAutorization: boolean(),
  IsHouseholdHost: boolean(),
  IsHouseholdMember: boolean(),
  IsNewLegalDocumentsToApprove: boolean(),
  IsShowTabacco: boolean(),
  Locale: text<Locale | ''>(),
  KxCardType: text(),
  StoreId: longInteger(),
  StoreCity: text(),
  StoreIsClosed: boolean(),
  StoreIsInRefurbishment: boolean(),
  StoreCode: text(),
  StoreName: text(),
  StoreStreet: text(),
  StoreZipCode: text(),
  /** "HH:mm"; empty when the hours are not known. */
  StoreOpenFrom: text(),
  StoreOpenTo: text(),
  StoreOpeningHourSynchronizat: date(),
  SynchronizedAt: dateTime(),
  UpdatedOn: dateTime(),
});
export type LocalCustomerRec = RecordOf<typeof LocalCustomerRec>;

/** The signed-in customer: one row, or none. Only the operations of this folder write it. */
export const LocalCustomer = table('LocalCustomer', {
  physicalName: 'OSUSR_gum_LocalCustomer',
  record: LocalCustomerRec,
  belongsTo: 'customer',
});

/** The customer on this phone; undefined when nobody is signed in. In a computation it is a live query. */
export async function GetLocalCustomer(): Promise<LocalCustomerRec | undefined> {
  const [customer] = await LocalCustomer.rows({ limit: 1 });
  return customer;
}
