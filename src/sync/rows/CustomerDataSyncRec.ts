import {
  LocalHouseholdHostStructRec,
  LocalStoreStructRec,
} from '../../phoneData/customer/customerStructures.ts';
import { boolean, dateTime, integer, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { Locale } from '../../runtime/values/texts.ts';

/** The customer as the back end holds it. */
export const CustomerDataRec = record('CustomerDataRec', {
  Locale: text<Locale | ''>('pl-PL'),
  /** Plain digits. */
  CardNumber: text(),
  BlikStartingPoint: boolean(),
  ExternalCustomerId: text(),
  Fistname: text(),
  IsBlikFullSetUp: boolean(),
  IsBlikPaymentOn: boolean(),
  IsBlikForceAutorization: boolean(),
  IsHouseholdHost: boolean(),
  IsHouseholdMember: boolean(),
  IsNewLegalDocumentsToApprove: boolean(),
  IsShowTabacco: boolean(),
  IsSynchronized: boolean(),
  KxCardType: text(),
  /** Customers sign in with their number, so the phone signs them out. */
  PhoneNumberChnaged: boolean(),
  UpdatedOn: dateTime(),
  StoreId: integer(),
  SynchronizedAt: dateTime(),
  ToLogout: boolean(),
});
export type CustomerDataRec = RecordOf<typeof CustomerDataRec>;

/**
 * The customer with the chosen store and the household's host. Without a card and an id there is no customer in it.
 */
export const CustomerDataSyncRec = record('CustomerDataSyncRec', {
  CustomerData: CustomerDataRec,
  LocalStore: LocalStoreStructRec,
  HouseholdHostDetails: LocalHouseholdHostStructRec,
  HasChanged: boolean(),
});
export type CustomerDataSyncRec = RecordOf<typeof CustomerDataSyncRec>;
