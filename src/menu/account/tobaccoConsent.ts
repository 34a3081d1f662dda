import { Zivrana } from '../../phoneData/Zivrana.ts';
import { change } from '../../runtime/calls/change.ts';
import { noteTobaccoAnswer } from '../../sync/answeredQuestions.ts';
import { RefreshSyncValidityTobacco } from '../../sync/queue/refreshValidity.ts';
import { synchronized, TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { GetTabaccoConsentEnabled, SetTobaccoConsent } from './accountCalls.ts';

export const isTobaccoAgreed = async () => (await GetTabaccoConsentEnabled()).IsTabaccoEnabled;

interface FirstAnswer {
  /** Sends the answer to the home section's question, which has its own call. */
  send(answer: { Answer: boolean }): Promise<unknown>;
}

/** Whether the customer wants to hear of tobacco. It decides which offers there are. */
export async function changeTobaccoConsent(Consent: boolean, first?: FirstAnswer): Promise<void> {
  await change({
    setting: 'tobacco consent',
    expire() {
      resetValidity('SyncValidityCustomSettings');
      RefreshSyncValidityTobacco();
    },
    fetch() {
      TriggerOfflineDataSync('QORM');
      TriggerOfflineDataSync('Carousel');
    },
    make: () => (first ? first.send({ Answer: Consent }) : SetTobaccoConsent({ Consent })),
    async find() {
      // A customer who was never asked has not agreed either: only the settings tell whether the question is still
      // open.
      if (first) await synchronized('CustomerSettings');
      return !(first && Zivrana.Segmentation_Tabacco.peek()) && (await isTobaccoAgreed()) === Consent;
    },
  });
  await noteTobaccoAnswer(Consent);
}
