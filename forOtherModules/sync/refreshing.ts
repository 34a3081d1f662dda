import { clientVariables, ofCustomer } from '../../src/runtime/values/clientVariables.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { dateTime } from '../../src/runtime/values/fields.ts';
import { resetValidity } from '../../src/sync/queue/validities.ts';
import { OfflineDataSycn_InitialOnReady_AsyncPart } from '../../src/sync/sequences.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSyncValidityCarousel = () => resetValidity('SyncValidityCarousel');
export const RefreshSyncValidityLoyality = () => resetValidity('SyncValidity_Loyality');
export const RefreshSyncValidityLoyalityWallet = () => resetValidity('SyncValidity_LoyalityWallet');
export const RefreshSyncValidityCustomerSetings = () => resetValidity('SyncValidityCustomSettings');
/** A new invitation comes with the customer's settings. */
export const RefreshSyncValidityHouseHoldInvitation = () =>
  resetValidity('SyncValidityCustomSettings', 'SyncValidityJ4y');

/** Queues the units that run in the background after a sign-in. */
export const OfflineDataSycn_InitialOnReady_AsyncPart2 = OfflineDataSycn_InitialOnReady_AsyncPart;

/** From when on a list of offers is wanted. The app's own synchronisation always takes the whole list. */
export const { J4uCacheRefresh, QormCacheRefresh, CarouselCacheRefresh } = clientVariables('CacheRefresh', {
  J4uCacheRefresh: ofCustomer(dateTime()),
  QormCacheRefresh: ofCustomer(dateTime()),
  CarouselCacheRefresh: ofCustomer(dateTime()),
});

const stamping = (stamp: { value: string }) => () => {
  stamp.value = now();
};
export const RefreshCacheJ4y = stamping(J4uCacheRefresh);
export const RefreshCacheQorm = stamping(QormCacheRefresh);
export const RefreshCacheCarousel = stamping(CarouselCacheRefresh);
