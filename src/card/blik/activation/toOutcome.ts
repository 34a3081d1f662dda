import { to } from '../../../runtime/navigation/navigation.ts';
import type { Way } from '../../../runtime/work/Way.ts';
import {
  Blik51CodeExpire_FREEZ_FOR_NOW,
  Blik51CodeFailed,
  Blik51CodeFailedAppIsNoInBank,
  Blik51ServerUnavailable,
  Blik52CodeValid,
} from '../../../screens/blik.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import { errorText } from '../results/ErrorMessageRec.ts';
import type { ActivationAnswer } from './askBank.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

/** Leads to what came of an activation. A state that this version of the app does not know is no success. */
export function toOutcome(answer?: ActivationAnswer): Way {
  if (!answer) return to(Blik51ServerUnavailable);
  Zivrana.IsStartBlikActivation.value = false;
  const { PaymentActivationStatusId, OutcomeCode, OutcomeMessage } = answer;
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
