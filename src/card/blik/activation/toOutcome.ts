import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { to } from '../../../runtime/navigation/navigation.ts';
import { Way } from '../../../runtime/work/Way.ts';
import {
  Blik51CodeCancel,
  Blik51CodeExpire_FREEZ_FOR_NOW,
  Blik51CodeFailed,
  Blik51CodeFailedAppIsNoInBank,
  Blik51ServerUnavailable,
  Blik52CodeValid,
} from '../../../screens/blik.ts';
import { errorText } from '../results/ErrorMessageRec.ts';
import { type Decision, decision } from './blikActivation.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

/** Leads to what has come of the activation. The shopper knows its end when the way there is taken, not before. */
export function toOutcome(): Way {
  const answer = decision.peek();
  // Without an answer the bank may still decide: the card will ask again.
  if (!answer) return to(Zivrana.IsStartBlikActivation.peek() ? Blik51ServerUnavailable : Blik51CodeCancel);
  return new Way(answer, () => {
    Zivrana.IsStartBlikActivation.value = false;
    return toDecision(answer);
  });
}

/** A state that this version of the app does not know is no success. */
function toDecision({ PaymentActivationStatusId, OutcomeCode, OutcomeMessage }: Decision): Way {
  const failedText_In = errorText({ MessageCode: OutcomeCode, Message: OutcomeMessage });
  switch (PaymentActivationStatusId) {
    case PaymentActivationStatus2.active:
      return to(Blik52CodeValid);
    case PaymentActivationStatus2.notOffered:
      return to(Blik51CodeFailedAppIsNoInBank, { failedText_In });
    case PaymentActivationStatus2.unavailable:
      return to(Blik51ServerUnavailable);
    case PaymentActivationStatus2.expired:
      return to(Blik51CodeExpire_FREEZ_FOR_NOW);
    default:
      return to(Blik51CodeFailed, { failedText_In });
  }
}
