import { SetLegalDocumentToApprove } from '../store/customer/customerActions.ts';
import { Zivrana } from '../store/Zivrana.ts';
import { RefreshSyncValidityTobacco } from './queue/refreshValidity.ts';
import { resetValidity } from './queue/validities.ts';

// The back end's settings say what the customer is still to be asked. Whichever screen has brought the answer to the
// back end ends the question here.

/** Everything that is required is accepted. */
export async function documentsAreAccepted(): Promise<void> {
  resetValidity('SyncValidityCustomSettings');
  await SetLegalDocumentToApprove(false);
}

/** The customer wants to hear of tobacco, or does not. */
export function tobaccoIsAnswered(): void {
  resetValidity('SyncValidityCustomSettings');
  Zivrana.Segmentation_Tabacco.value = false;
  RefreshSyncValidityTobacco();
}
