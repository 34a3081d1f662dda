import { effect } from '@preact/signals-core';
import { languageOf } from '../model/configuration/Language.ts';
import type { CustomerColumns } from '../phoneData/customer/changeCustomer.ts';
import { SetDefaultLocale } from '../phoneData/customer/customerActions.ts';
import type { LocalCustomerRec } from '../phoneData/customer/LocalCustomer.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { noDateTime } from '../runtime/values/dateTime.ts';
import { currentLocale, setLocale } from '../runtime/values/texts.ts';
import type { LostAnswer } from '../runtime/work/exceptions.ts';
import { RefreshSyncValidityLanguage } from './queue/refreshValidity.ts';
import { TriggerOfflineDataSync } from './queue/syncQueue.ts';
import { resetValidity } from './queue/validities.ts';
import type { CustomerDataRec } from './rows/CustomerDataSyncRec.ts';
import { Zivrana_Sync } from './Zivrana_Sync.ts';

const { UntoldColumns, IsLanguageUntold } = Zivrana_Sync;

const noteUntold = (names: readonly (keyof LocalCustomerRec)[]) => {
  UntoldColumns.value = [...new Set([...UntoldColumns.peek(), ...names])];
};

effect(() => {
  if (IsLanguageUntold.value) noteUntold(['Locale']);
  IsLanguageUntold.value = false;
});

/**
 * Marks columns that are written to the customer's row as the shopper's own choice: a store, a language, payments.
 * The back end is told at the next occasion, also after a failure or a restart. Until then, none of its answers
 * overwrites them.
 */
export function chosen(columns: CustomerColumns): CustomerColumns {
  const names = Object.keys(columns) as (keyof LocalCustomerRec)[];
  // A new account is created with the choice.
  if (isSignedIn()) noteUntold(names);
  // An answer that is on its way still has the former choice.
  resetValidity('SyncValidityCustomSettings');
  return columns;
}

/** The chosen columns that the back end does not know yet. A new row has none. */
export const untoldChoices = (customer: LocalCustomerRec): CustomerColumns =>
  customer.Id ? Object.fromEntries(UntoldColumns.peek().map((name) => [name, customer[name]])) : {};

/**
 * The row as it is sent. The store, the language and the time of setting up payments stay empty unless they were
 * chosen here: another phone may have changed them since.
 */
export const rowToTell = (customer: LocalCustomerRec): LocalCustomerRec => ({
  ...customer,
  StoreId: 0,
  Locale: '',
  UpdatedOn: noDateTime,
  ...untoldChoices(customer),
});

/** Takes over the language that the customer has chosen on another phone. */
export async function followLanguage({ ExternalCustomerId, Locale }: CustomerDataRec): Promise<void> {
  // An answer without a customer names a language too.
  const isNamed = ExternalCustomerId !== '' && Locale !== '';
  if (!isNamed || isLanguageUntold() || languageOf(Locale) === languageOf(currentLocale.peek())) return;
  // The row comes first: the first page takes its language from there.
  await SetDefaultLocale(Locale);
  // The shopper may have chosen one here meanwhile.
  if (isLanguageUntold()) return;
  setLocale(Locale);
  RefreshSyncValidityLanguage();
  TriggerOfflineDataSync('ChangeLanguage');
}

/** The language is told by a call of its own, all other columns with the row. */
const isLanguage = (name: keyof LocalCustomerRec) => name === 'Locale';

export const isLanguageUntold = () => UntoldColumns.value.some(isLanguage);
export const isRowUntold = () => !UntoldColumns.value.every(isLanguage);

export function confirmLanguage(): void {
  // Settings that were asked for before still name the former language.
  resetValidity('SyncValidityCustomSettings');
  UntoldColumns.value = UntoldColumns.peek().filter((name) => !isLanguage(name));
}

/** Calls without an answer that may still reach the back end. */
let lateCalls = 0;

/**
 * A call without an answer may reach the back end late, and bring a former choice back. So the row is told again
 * after it.
 */
export async function tellAfter({ end }: LostAnswer): Promise<void> {
  lateCalls++;
  await end.catch(() => {});
  lateCalls--;
  if (isRowUntold()) TriggerOfflineDataSync('CustomerData');
}

export function confirmRow(): void {
  if (!lateCalls) UntoldColumns.value = UntoldColumns.peek().filter(isLanguage);
}
