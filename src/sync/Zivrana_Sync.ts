import { clientVariables, customers, phones } from '../runtime/values/clientVariables.ts';
import { dateTime, integer } from '../runtime/values/fields.ts';

/** What the synchronisation keeps on the phone. */
export const Zivrana_Sync = clientVariables('Zivrana_Sync', {
  /** How many rows one call takes along at most. */
  SQLMaxRecords: phones(integer(1000)),

  // When a unit last brought something, and for how many seconds that counts as fresh.
  LastSyncDateTimeCustomSettings: customers(dateTime()),
  SyncValidityCustomSettings: customers(integer()),
  LastSyncDateTimeJ4y: customers(dateTime()),
  SyncValidityJ4y: customers(integer()),
  LastSyncDateTimeQORM: customers(dateTime()),
  SyncValidityQorm: customers(integer()),
  LastSyncDateTimeLeaflet: customers(dateTime()),
  SyncValidityLeaflet: customers(integer()),
  LastSyncDateTimeCarousel: customers(dateTime()),
  SyncValidityCarousel: customers(integer()),
  LastSyncDateTime_Loyality: customers(dateTime()),
  SyncValidity_Loyality: customers(integer()),
  LastSyncDateTime_LoyalityWallet: customers(dateTime()),
  SyncValidity_LoyalityWallet: customers(integer()),

  // From when on the back end sends what has changed; without a stamp it sends everything.
  J4uCacheRefresh: customers(dateTime()),
  QormCacheRefresh: customers(dateTime()),
  LeafletCacheRefresh: customers(dateTime()),
  CarouselCacheRefresh: customers(dateTime()),
  LastSyncStore: phones(dateTime()),
});
