/*
 * Describes the three inputs from which the customer's single row is put together. The customer's
 * fields have the names of the row's columns and are spread into it, while `storeColumns` and
 * `hostColumns` rename those of the store and the host.
 */
import { boolean, date, dateTime, longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { Locale } from '../../runtime/values/texts.ts';

/** What `LocalCustomer_Set` writes of the customer. */
export const LocalCustomerStructRec = record('LocalCustomerStructRec', {
  BlikStartingPoint: boolean(),
  CustomerExternalId: text(),
  CardNumber: text(),
  Firstname: text(),
  IsBlikFullSetUp: boolean(),
  IsBlikPaymentOn: boolean(),
  IsBlikForceAutorization: boolean(),
  IsHouseholdHost: boolean(),
  IsHouseholdMember: boolean(),
  IsNewLegalDocumentsToApprove: boolean(),
  IsShowTabacco: boolean(),
  KxCardType: text(),
  Locale: text<Locale | ''>('pl-PL'),
  SynchronizedAt: dateTime(),
  UpdatedOn: dateTime(),
});
/**
 * A field that the caller leaves out is written with its default: `LocalCustomer_Set({ Firstname:
 * 'Ola' })` also empties `CardNumber` and sets `Locale` to `pl-PL`.
 */
export type LocalCustomerStructRec = RecordOf<typeof LocalCustomerStructRec>;

/** The store that the customer has chosen. */
export const LocalStoreStructRec = record('LocalStoreStructRec', {
  StoreId: longInteger(),
  Code: text(),
  Name: text(),
  Street: text(),
  ZipCode: text(),
  City: text(),
  IsClosed: boolean(),
  OpenFrom: text(),
  OpenTo: text(),
  OpeningHourSynchronization: date(),
  IsInRefurbishment: boolean(),
});
/**
 * A field added here reaches the row only when `storeColumns` maps it too.
 */
export type LocalStoreStructRec = RecordOf<typeof LocalStoreStructRec>;

/** The host of the customer's household. */
export const LocalHouseholdHostStructRec = record('LocalHouseholdHostStructRec', {
  CustomerId: longInteger(),
  ExternalId: text(),
  CardNumber: text(),
  Phone: phoneNumber(),
  FirstName: text(),
  LastName: text(),
});
/**
 * Only `CustomerId`, `ExternalId` and `CardNumber` are stored; `hostColumns` drops the phone and
 * the names.
 */
export type LocalHouseholdHostStructRec = RecordOf<typeof LocalHouseholdHostStructRec>;
