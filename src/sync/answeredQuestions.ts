import { SetLegalDocumentToApprove } from '../phoneData/customer/customerActions.ts';
import { LocalCarousel } from '../phoneData/offers/LocalCarousel.ts';
import { LocalQorm } from '../phoneData/offers/LocalQorm.ts';
import { Zivrana } from '../phoneData/Zivrana.ts';
import { resetValidity, validities } from './queue/validities.ts';

// The settings say which questions the customer still has to answer. A screen that has sent an answer to the back end
// ends the question here.

/** The customer has accepted all required documents. */
export async function noteAcceptedDocuments(): Promise<void> {
  resetValidity('SyncValidityCustomSettings');
  await SetLegalDocumentToApprove(false);
}

/** The customer has said whether they want to hear of tobacco. With `endsOffers`, there may be offers that must go. */
export async function noteTobaccoAnswer(endsOffers: boolean): Promise<void> {
  Zivrana.Segmentation_Tabacco.value = false;
  if (!endsOffers) return;
  // No offer says that it is about tobacco, so the whole lists go, even if no new ones come.
  validities.SyncValidityQorm.forget();
  validities.SyncValidityCarousel.forget();
  await Promise.all([LocalQorm.deleteAll(), LocalCarousel.deleteAll()]);
}
