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
 * Goes around what the shopper has chosen when it is written to the customer's row: a store, a language, payments.
 * The back end hears of it at the next occasion, also after a failure or a restart. Until then, nothing that it says
 * takes the choice back.
 */
export function chosen(columns: CustomerColumns): CustomerColumns {
  const names = Object.keys(columns) as (keyof LocalCustomerRec)[];
  // Whoever has no account yet takes the choice along to it.
  if (isSignedIn()) noteUntold(names);
  // Settings that are on their way know only the former choice.
  resetValidity('SyncValidityCustomSettings');
  return columns;
}

/** The choices that the back end has still to hear, as the row holds them. A new row has none. */
export const untoldChoices = (customer: LocalCustomerRec): CustomerColumns =>
  customer.Id ? Object.fromEntries(UntoldColumns.peek().map((name) => [name, customer[name]])) : {};

/**
 * The row as the back end gets it. What was not chosen here may have been chosen on another phone since, so it says
 * nothing: no store, no language, and no time at which payments were set up.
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
  // An answer that names nobody has a language too.
  if (
    !ExternalCustomerId ||
    !Locale ||
    isLanguageUntold() ||
    languageOf(Locale) === languageOf(currentLocale.peek())
  )
    return;
  // First of all: the first page speaks the language of the row.
  await SetDefaultLocale(Locale);
  // The shopper may have chosen one here meanwhile.
  if (isLanguageUntold()) return;
  setLocale(Locale);
  RefreshSyncValidityLanguage();
  TriggerOfflineDataSync('ChangeLanguage');
}

/** The language has a call of its own. All else goes along with the row. */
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

/** A call that comes late would bring a former choice back: the row counts as untold until it is told after that call. */
export async function tellAfter({ end }: LostAnswer): Promise<void> {
  lateCalls++;
  await end.catch(() => {});
  lateCalls--;
  if (isRowUntold()) TriggerOfflineDataSync('CustomerData');
}

export function confirmRow(): void {
  if (!lateCalls) UntoldColumns.value = UntoldColumns.peek().filter(isLanguage);
}
