import type { LocalCustomerRec } from '../phoneData/customer/LocalCustomer.ts';
import { clientVariables, ofCustomer, ofPhone } from '../runtime/values/clientVariables.ts';
import { boolean, dateTime, integer, list, longInteger, text } from '../runtime/values/fields.ts';

/** What the synchronisation keeps on the phone. */
export const Zivrana_Sync = clientVariables('Zivrana_Sync', {
  // When a unit last brought something, and for how many seconds that counts as fresh.
  LastSyncDateTimeCustomSettings: ofCustomer(dateTime()),
  SyncValidityCustomSettings: ofCustomer(integer()),
  LastSyncDateTimeJ4y: ofCustomer(dateTime()),
  SyncValidityJ4y: ofCustomer(integer()),
  LastSyncDateTimeQORM: ofCustomer(dateTime()),
  SyncValidityQorm: ofCustomer(integer()),
  LastSyncDateTimeLeaflet: ofCustomer(dateTime()),
  SyncValidityLeaflet: ofCustomer(integer()),
  LastSyncDateTimeCarousel: ofCustomer(dateTime()),
  SyncValidityCarousel: ofCustomer(integer()),
  LastSyncDateTime_Loyality: ofCustomer(dateTime()),
  SyncValidity_Loyality: ofCustomer(integer()),
  LastSyncDateTime_LoyalityWallet: ofCustomer(dateTime()),
  SyncValidity_LoyalityWallet: ofCustomer(integer()),
  LastSyncDateTimeMainPageOrder: ofCustomer(dateTime()),
  SyncValidityMainPageOrder: ofCustomer(integer()),

  /** The columns of the customer's row that the shopper has changed, as long as the back end has not confirmed them. */
  UntoldColumns: ofCustomer(list(text<keyof LocalCustomerRec>())),
  /** What earlier versions of the app have noted in place of it. */
  IsLanguageUntold: ofCustomer(boolean()),
  /** The cycle of personal offers to which the shake games belong. */
  GamesCycleId: ofCustomer(longInteger()),

  /** From when on the back end sends the stores that have changed. */
  LastSyncStore: ofPhone(dateTime()),
});
