import { resetValidity } from './validities.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSynValidityChangeStore = () =>
  resetValidity('SyncValidityQorm', 'SyncValidityCustomSettings');
/** Nothing counts as fresh in the former language. */
export const RefreshSyncValidityLanguage = () =>
  resetValidity(
    'SyncValidity_Loyality',
    'SyncValidityCarousel',
    'SyncValidityJ4y',
    'SyncValidityQorm',
    'SyncValidityLeaflet',
  );
/** The consent to tobacco marketing decides which offers there are. */
export const RefreshSyncValidityTobacco = () => resetValidity('SyncValidityCarousel', 'SyncValidityQorm');
