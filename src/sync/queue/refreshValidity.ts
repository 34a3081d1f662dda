import { resetValidity, validities } from './validities.ts';

// Each of these makes units ask the back end again at their next run.

export const RefreshSynValidityChangeStore = () =>
  resetValidity('SyncValidityQorm', 'SyncValidityCustomSettings');
/** The data in the former language stay until the new ones come. */
export function RefreshSyncValidityLanguage(): void {
  for (const validity of Object.values(validities)) if (validity.isInLanguage) validity.outdate();
}
/** The consent to tobacco marketing decides which offers there are. */
export const RefreshSyncValidityTobacco = () => resetValidity('SyncValidityCarousel', 'SyncValidityQorm');
