import type { Signal } from '@preact/signals-core';
import { NullDateTime, now } from '../../runtime/values/dateTime.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';
import { resetEveryValidity, resetValidity } from './validities.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSyncValidityCustomerSetings = () => resetValidity('SyncValidityCustomSettings');
export const RefreshSyncValidityCarousel = () => resetValidity('SyncValidityCarousel');
export const RefreshSyncValidityLoyality = () => resetValidity('SyncValidity_Loyality');
export const RefreshSyncValidityLoyalityWallet = () => resetValidity('SyncValidity_LoyalityWallet');
export const RefreshSynValidityChangeStore = () =>
  resetValidity('SyncValidityQorm', 'SyncValidityCustomSettings');
/** The customer settings bring the invitation. */
export const RefreshSyncValidityHouseHoldInvitation = () =>
  resetValidity('SyncValidityCustomSettings', 'SyncValidityJ4y');

/** The consent to tobacco marketing decides which offers there are. */
export function RefreshSyncValidityTobacco(): void {
  resetValidity('SyncValidityCarousel', 'SyncValidityQorm');
  Zivrana_Sync.QormCacheRefresh.value = NullDateTime;
}

/** The tables are empty: the back end has to send all that it has. */
export function RefreshEverything(): void {
  resetEveryValidity();
  const { J4uCacheRefresh, QormCacheRefresh, LeafletCacheRefresh, CarouselCacheRefresh } = Zivrana_Sync;
  for (const stamp of [J4uCacheRefresh, QormCacheRefresh, LeafletCacheRefresh, CarouselCacheRefresh])
    stamp.value = NullDateTime;
}

// From now on the back end sends only what has changed since.

const stamp = (variable: Signal<string>) => () => {
  variable.value = now();
};

export const RefreshCacheJ4y = stamp(Zivrana_Sync.J4uCacheRefresh);
export const RefreshCacheQorm = stamp(Zivrana_Sync.QormCacheRefresh);
export const RefreshCacheCarousel = stamp(Zivrana_Sync.CarouselCacheRefresh);
