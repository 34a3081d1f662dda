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

/** Leads to the activation's outcome. It counts as over only when that screen opens, so that no shopper misses it. */
export function toOutcome(): Way {
  const answer = decision.peek();
  // The bank has not decided yet, or the shopper has cancelled. In the first case the card asks again.
  if (!answer) return to(Zivrana.IsStartBlikActivation.peek() ? Blik51ServerUnavailable : Blik51CodeCancel);
  return new Way(answer, () => {
    Zivrana.IsStartBlikActivation.value = false;
    return toDecision(answer);
  });
}

/** A state that this version of the app does not know counts as a failure. */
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
