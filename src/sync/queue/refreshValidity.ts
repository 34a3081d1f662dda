import { resetValidity } from './validities.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSynValidityChangeStore = () =>
  resetValidity('SyncValidityQorm', 'SyncValidityCustomSettings');
/** The consent to tobacco marketing decides which offers there are. */
export const RefreshSyncValidityTobacco = () => resetValidity('SyncValidityCarousel', 'SyncValidityQorm');
