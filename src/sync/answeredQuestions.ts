import { SetLegalDocumentToApprove } from '../phoneData/customer/customerActions.ts';
import { LocalCarousel } from '../phoneData/offers/LocalCarousel.ts';
import { LocalQorm } from '../phoneData/offers/LocalQorm.ts';
import { Zivrana } from '../phoneData/Zivrana.ts';
import { resetValidity, validities } from './queue/validities.ts';

// The back end's settings say what the customer is still to be asked. Whichever screen has brought the answer to the
// back end ends the question here.

/** Everything that is required is accepted. */
export async function noteAcceptedDocuments(): Promise<void> {
  resetValidity('SyncValidityCustomSettings');
  await SetLegalDocumentToApprove(false);
}

/** The customer wants to hear of tobacco, or does not. */
export async function noteTobaccoAnswer(Consent: boolean): Promise<void> {
  Zivrana.Segmentation_Tabacco.value = false;
  if (Consent) return;
  // No offer says that it is one of these. So their lists go, whatever becomes of the next ones.
  validities.SyncValidityQorm.forget();
  validities.SyncValidityCarousel.forget();
  await Promise.all([LocalQorm.deleteAll(), LocalCarousel.deleteAll()]);
}
