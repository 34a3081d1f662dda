import { signal } from '@preact/signals-core';
import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { performanceTraces } from '../../../platform/reports/performanceTraces.ts';
import { now } from '../../../runtime/values/dateTime.ts';
import { hasLeft, LostAnswer } from '../../../runtime/work/exceptions.ts';
import { report } from '../../../runtime/work/failures.ts';
import { background } from '../../../runtime/work/run.ts';
import { turns } from '../../../runtime/work/turns.ts';
import {
  CheckBlikActivationReady,
  ManualyCancelBlikStatus,
  StartBlikActivationProcessing,
} from '../blikCalls.ts';
import { storeActivated } from '../customerPayments.ts';
import { PaymentActivationStatus2 } from './PaymentActivationStatus2.ts';

// Switching payments on at the bank. The phone has one activation, and several screens may watch it. Sending, asking
// and cancelling take turns: so every answer is about the last code, and nothing is cancelled while it is being stored.
// It is no `change`, since the bank may take minutes to decide: until then the card asks again, also after a restart.

const inTurn = turns();
const { IsStartBlikActivation } = Zivrana;

/** The pause before each question to the back end. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 5000));
const pollsInVain = 3;

export type Decision = Awaited<ReturnType<typeof CheckBlikActivationReady>>;

/** What the bank has decided about the last code, as soon as the phone knows. */
export const decision = signal<Decision>();

/** A code was sent, and neither decided about nor cancelled. */
const isOpen = () => IsStartBlikActivation.peek() && !decision.peek();

/**
 * Ends when the bank can be asked about the last code, and fails when the back end has refused it. After a restart it
 * waits too, because a code that was sent just before may still be on its way.
 */
let sent: Promise<unknown> = IsStartBlikActivation.peek() ? inTurn(pause) : Promise.resolve();

const measure = (moment: 'start' | 'stop') =>
  background('performance trace', async () => (await performanceTraces())?.[moment]('Blik4VerifyCode'));

async function send(BlikCode: string): Promise<void> {
  decision.value = undefined;
  // Set before the answer: if the app ends now, the card asks for the outcome at the next start.
  IsStartBlikActivation.value = true;
  measure('start');
  try {
    await StartBlikActivationProcessing({ BlikCode });
  } catch (failure) {
    // The bank may have received the code all the same: its decision will tell.
    if (failure instanceof LostAnswer) return report(failure, 'StartBlikActivation');
    IsStartBlikActivation.value = false;
    throw failure;
  } finally {
    measure('stop');
  }
}

/** Sends the code. `watchActivation` tells the outcome. */
export function StartBlikActivation(BlikCode: string): void {
  sent = inTurn(() => send(BlikCode)).then(pause);
}

async function CheckBlikIfReady(): Promise<void> {
  if (!isOpen()) return;
  const answer = await CheckBlikActivationReady();
  const { pending, active } = PaymentActivationStatus2;
  if ([0, pending].includes(answer.PaymentActivationStatusId)) return;
  if (answer.PaymentActivationStatusId === active) {
    await storeActivated();
    // Only after storing it: an app that ends before asks the back end once more.
    IsStartBlikActivation.value = false;
  }
  decision.value = answer;
}

/** Asks until the activation has ended, its screen has closed, or three questions in a row have failed. */
export async function watchActivation(left: AbortSignal): Promise<void> {
  await sent;
  let failed = 0;
  while (!left.aborted) {
    try {
      await inTurn(CheckBlikIfReady);
      failed = 0;
    } catch (failure) {
      if (hasLeft(failure)) throw failure;
      report(failure, 'CheckBlikActivationReady');
      failed++;
    }
    if (!isOpen() || failed === pollsInVain) return;
    await pause();
  }
}

/** Does nothing when the bank has decided just before. */
export async function cancelActivation(): Promise<void> {
  const TimeStamp = now();
  await inTurn(async () => {
    if (!isOpen()) return;
    await ManualyCancelBlikStatus({ TimeStamp });
    IsStartBlikActivation.value = false;
    AddAnalyticsLog('blik_cancel', { cancel_reason: 'blik_cancel' });
  });
}
