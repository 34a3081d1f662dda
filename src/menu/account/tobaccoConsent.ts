import { Zivrana } from '../../phoneData/Zivrana.ts';
import { change } from '../../runtime/calls/change.ts';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean } from '../../runtime/values/fields.ts';
import { noteTobaccoAnswer } from '../../sync/answeredQuestions.ts';
import { RefreshSyncValidityTobacco } from '../../sync/queue/refreshValidity.ts';
import { synchronized, TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { GetTabaccoConsentEnabled, SetTobaccoConsent } from './accountCalls.ts';

/** A refusal is on its way. When the app is closed meanwhile, its next start could still fetch the former offers. */
const { isRefusing } = clientVariables('TobaccoConsent', { isRefusing: ofCustomer(boolean()) });
const wasCutOff = isRefusing.peek();

/** Refuses again if the app was closed before the answer, unless the customer has said something else since. */
export async function endRefusal(): Promise<void> {
  if (wasCutOff && isRefusing.peek()) await changeTobaccoConsent(false);
}

export const isTobaccoAgreed = async () => (await GetTabaccoConsentEnabled()).IsTabaccoEnabled;

/** Offers on tobacco come to those who have agreed. Somebody who is asked again may have some, also at a second try. */
let hadAgreed = false;

interface FirstAnswer {
  /** Sends the answer to the home section's question, which has its own call. */
  send(answer: { Answer: boolean }): Promise<unknown>;
}

/** Whether the customer wants to hear of tobacco. It decides which offers there are. */
export async function changeTobaccoConsent(Consent: boolean, first?: FirstAnswer): Promise<void> {
  isRefusing.value = !Consent;
  await change({
    setting: 'tobacco consent',
    expire() {
      resetValidity('SyncValidityCustomSettings');
      RefreshSyncValidityTobacco();
    },
    fetch() {
      // The first answer mostly changes nothing at once: the next refresh brings what follows from it.
      if (first) return;
      TriggerOfflineDataSync('QORM');
      TriggerOfflineDataSync('Carousel');
    },
    async make() {
      if (!first) return SetTobaccoConsent({ Consent });
      if (!Consent) hadAgreed ||= await isTobaccoAgreed().catch(() => true);
      return first.send({ Answer: Consent });
    },
    async find() {
      // A customer who was never asked has not agreed either: only the settings tell whether the question is still
      // open.
      if (first) await synchronized('CustomerSettings');
      return !(first && Zivrana.Segmentation_Tabacco.peek()) && (await isTobaccoAgreed()) === Consent;
    },
  }).finally(() => {
    // A refusal may have followed an agreement that ends only now.
    if (!Consent) isRefusing.value = false;
  });
  await noteTobaccoAnswer(!Consent && (!first || hadAgreed));
}
