import { NullDateTime } from '../../runtime/values/dateTime.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';
import { resetEveryValidity, resetValidity } from './validities.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSynValidityChangeStore = () =>
  resetValidity('SyncValidityQorm', 'SyncValidityCustomSettings');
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
