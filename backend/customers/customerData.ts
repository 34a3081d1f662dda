/*
 * Turns a stored customer into the records that a phone keeps: a short one for the sign-in, and a
 * full one with the store and the household's host for each synchronisation. Both spread the same
 * facts, so they agree on the shared fields. Nothing here changes the customer. The records are
 * built anew on each call, because the role, the opening hours and the time of synchronisation
 * depend on the moment.
 */
import { HouseholdMemberType } from '../../src/model/customer/householdRecords.ts';
import {
  LocalHouseholdHostStructRec,
  LocalStoreStructRec,
} from '../../src/phoneData/customer/customerStructures.ts';
import { LocalCustomerRec } from '../../src/phoneData/customer/LocalCustomer.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { CustomerDataRec, CustomerDataSyncRec } from '../../src/sync/rows/CustomerDataSyncRec.ts';
import { today } from '../calendar.ts';
import { membershipOf, roleOf } from '../household/memberships.ts';
import { hoursOn } from '../stores/openingHours.ts';
import { findStore } from '../stores/stores.ts';
import { type Customer, customerWithNumber } from './customers.ts';

/** The fields that all records of a customer share. */
const facts = (customer: Customer) => ({
  CardNumber: customer.cardNumber,
  Locale: customer.locale,
  IsHouseholdHost: roleOf(customer.phoneNumber) === HouseholdMemberType.host,
  IsHouseholdMember: roleOf(customer.phoneNumber) === HouseholdMemberType.member,
  IsNewLegalDocumentsToApprove: customer.hasNewLegalDocuments,
  // A customer who has answered once may change the answer.
  IsShowTabacco: customer.tobacco !== 'none',
  BlikStartingPoint: customer.startedFromMenu,
  IsBlikFullSetUp: customer.paysByPhone,
  IsBlikPaymentOn: customer.paysWithCard,
  KxCardType: 'standard',
  StoreId: customer.storeId,
  SynchronizedAt: now(),
  UpdatedOn: customer.updatedOn,
});

/**
 * Customer 1234 gets ZIV-1234. It rests on the id alone, so no other change to the customer alters
 * it, and deleteCustomer passes it on to a card that stays.
 */
export const externalId = ({ id }: Customer) => `ZIV-${id}`;

/**
 * The external id and the first name are set here and not in facts, because the two record types
 * name these fields differently.
 */
export const newCustomer = (customer: Customer): LocalCustomerRec =>
  LocalCustomerRec({
    ...facts(customer),
    CustomerExternalId: externalId(customer),
    Firstname: customer.firstName,
  });

function storeOf({ storeId }: Customer): LocalStoreStructRec {
  const store = findStore(storeId);
  // A customer without a store gets the record with its default values, not a missing one.
  if (!store) return LocalStoreStructRec();
  // Only today's hours are sent, together with their date. Without hours for today, the three
  // fields below are undefined.
  const hours = hoursOn(store, today());
  return LocalStoreStructRec({
    StoreId: store.id,
    Code: store.code,
    Name: `${store.city}, ${store.street}`,
    Street: store.street,
    ZipCode: store.zip,
    City: store.city,
    IsClosed: !store.isActive,
    OpenFrom: hours?.OpeningTime,
    OpenTo: hours?.ClosingTime,
    OpeningHourSynchronization: hours?.Date,
  });
}

function hostOf({ phoneNumber }: Customer): LocalHouseholdHostStructRec {
  const host = customerWithNumber(membershipOf(phoneNumber)?.host ?? '');
  // No membership and a host who is no longer a customer end alike, in a record with default
  // values.
  if (!host) return LocalHouseholdHostStructRec();
  return LocalHouseholdHostStructRec({
    CustomerId: host.id,
    ExternalId: externalId(host),
    CardNumber: host.cardNumber,
    Phone: host.phoneNumber,
    FirstName: host.firstName,
  });
}

/**
 * HasChanged is true in each of these answers, also when the row that a phone sent was dropped.
 */
export const customerData = (customer: Customer): CustomerDataSyncRec =>
  CustomerDataSyncRec({
    CustomerData: CustomerDataRec({
      ...facts(customer),
      ExternalCustomerId: externalId(customer),
      Fistname: customer.firstName,
      IsSynchronized: true,
    }),
    LocalStore: storeOf(customer),
    HouseholdHostDetails: hostOf(customer),
    HasChanged: true,
  });
