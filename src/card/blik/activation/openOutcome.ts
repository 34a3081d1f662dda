import {
  Blik51CodeExpire_FREEZ_FOR_NOW,
  Blik51CodeFailed,
  Blik51CodeFailedAppIsNoInBank,
  Blik51ServerUnavailable,
  Blik52CodeValid,
} from '../../../screens/blik.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import type { CheckBlikActivationReady } from '../blikCalls.ts';
import { storeSetUp } from '../customerPayments.ts';
import type { Open } from '../fromHere.ts';
import { errorText } from '../results/ErrorMessageRec.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

type ActivationAnswer = Awaited<ReturnType<typeof CheckBlikActivationReady>>;

export const isPending = ({ PaymentActivationStatusId }: ActivationAnswer) =>
  PaymentActivationStatusId === 0 || PaymentActivationStatusId === PaymentActivationStatus2.pending;

/** Shows what came of an activation. A state that this version of the app does not know is no success. */
export async function openOutcome(answer: ActivationAnswer, open: Open): Promise<void> {
  const { PaymentActivationStatusId, OutcomeCode, OutcomeMessage } = answer;
  if (PaymentActivationStatusId === PaymentActivationStatus2.active) await storeSetUp();
  // Only now: an app that ended before asks the back end once more.
  Zivrana.IsStartBlikActivation.value = false;

  const failedText_In = errorText({ MessageCode: OutcomeCode, Message: OutcomeMessage });
  switch (PaymentActivationStatusId) {
    case PaymentActivationStatus2.active:
      return open(Blik52CodeValid);
    case PaymentActivationStatus2.notOffered:
      return open(Blik51CodeFailedAppIsNoInBank, { failedText_In });
    case PaymentActivationStatus2.unavailable:
      return open(Blik51ServerUnavailable);
    case PaymentActivationStatus2.expired:
      return open(Blik51CodeExpire_FREEZ_FOR_NOW);
    default:
      return open(Blik51CodeFailed, { failedText_In });
  }
}
