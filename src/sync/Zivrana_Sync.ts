import { clientVariables, ofCustomer, ofPhone } from '../runtime/values/clientVariables.ts';
import { dateTime, integer, list, longInteger } from '../runtime/values/fields.ts';
import { choiceOfAnyVersion } from './rows/ChoiceRec.ts';
import { CustomerDataRec } from './rows/CustomerDataSyncRec.ts';

/**
 * For each unit with a validity, what the back end's answer calls the seconds for which it counts as fresh, and the
 * variable that keeps when it came.
 */
export const lastRuns = {
  SyncValidityCustomSettings: 'LastSyncDateTimeCustomSettings',
  SyncValidityJ4y: 'LastSyncDateTimeJ4y',
  SyncValidityQorm: 'LastSyncDateTimeQORM',
  SyncValidityLeaflet: 'LastSyncDateTimeLeaflet',
  SyncValidityCarousel: 'LastSyncDateTimeCarousel',
  SyncValidity_Loyality: 'LastSyncDateTime_Loyality',
  SyncValidity_LoyalityWallet: 'LastSyncDateTime_LoyalityWallet',
  SyncValidityMainPageOrder: 'LastSyncDateTimeMainPageOrder',
  SyncValidityLanguageContent: 'LastSyncDateTimeLanguageContent',
  SyncValidityStores: 'LastSyncStore',
} as const;

export type ValidityName = keyof typeof lastRuns;
export const validityNames = Object.keys(lastRuns) as ValidityName[];

export const byName = <Name extends string, Value>(names: readonly Name[], make: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, make(name)])) as Record<Name, Value>;

/** What the synchronisation keeps on the phone. */
export const Zivrana_Sync = clientVariables('Zivrana_Sync', {
  ...byName(validityNames, () => ofCustomer(integer())),
  ...byName(Object.values(lastRuns), () => ofCustomer(dateTime())),

  /** What the shopper has chosen for the customer's row, as long as the back end has not confirmed it. */
  UntoldColumns: ofCustomer(list(choiceOfAnyVersion)),
  /** The customer's row as the back end held it last, as far as the phone knows; without the card's number. */
  HeardRow: ofCustomer(CustomerDataRec),
  /** The cycle of personal offers to which the shake games belong. */
  GamesCycleId: ofCustomer(longInteger()),

  /** A logout keeps the stores, so that the back end goes on sending those that have changed since. */
  LastSyncStore: ofPhone(dateTime()),
});
