import { hasLeft } from '../../../runtime/work/exceptions.ts';
import { report } from '../../../runtime/work/failures.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import { CheckBlikActivationReady } from '../blikCalls.ts';
import { storeActivated } from '../customerPayments.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

/** What the back end says about an activation. */
export type ActivationAnswer = Awaited<ReturnType<typeof CheckBlikActivationReady>>;

export const isPending = ({ PaymentActivationStatusId }: ActivationAnswer) =>
  PaymentActivationStatusId === 0 || PaymentActivationStatusId === PaymentActivationStatus2.pending;

/**
 * Asks what has become of an activation, and switches payments on when the bank has agreed and they are still
 * wanted. Undefined without an answer: nobody asked for it by a tap, and the next question tells.
 */
export async function askBank(isWanted: () => boolean): Promise<ActivationAnswer | undefined> {
  try {
    const answer = await CheckBlikActivationReady();
    if (answer.PaymentActivationStatusId === PaymentActivationStatus2.active && isWanted()) {
      await storeActivated();
      // Only now is it over: an app that ended before asks the back end once more.
      Zivrana.IsStartBlikActivation.value = false;
    }
    return answer;
  } catch (failure) {
    if (hasLeft(failure)) throw failure;
    report(failure, 'CheckBlikActivationReady');
    return undefined;
  }
}
