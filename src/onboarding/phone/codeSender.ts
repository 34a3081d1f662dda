import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { LateException } from '../../runtime/work/inTime.ts';
import { logSendingError } from './activities.ts';
import type { CaptchaPass } from './CaptchaPass.ts';
import type { PhoneRegistrationEvents, PhoneSteps } from './phoneSteps.ts';
import { haveChallenge, QIn } from './QIn.ts';
import { noteSentCode } from './signInAttempt.ts';

const t = texts({
  'pl-PL': { late: 'Połączenie jest bardzo wolne. Jeśli SMS nie przyjdzie, wyślij nowy kod.' },
  'en-001': { late: 'The connection is very slow. If no SMS arrives, please send a new code.' },
});

/** Undefined when the answer is late: the SMS may come all the same. */
async function send(PhoneNumber: string, token: string) {
  // Noted before the call: the SMS comes even if the app is closed before the answer is there.
  const takeBack = noteSentCode(PhoneNumber);
  try {
    const answer = await QIn(PhoneNumber, token);
    if (answer.IsBlocked || !answer.IsQIn) takeBack();
    return answer;
  } catch (failure) {
    if ((failure as Error).cause instanceof LateException) return undefined;
    // A reload makes the call fail too, but the page is gone before the next line: so the note stays.
    await new Promise((resolve) => setTimeout(resolve));
    takeBack();
    throw failure;
  }
}

/** Sends a code to the number, and shows the boxes for it. */
export const codeSender =
  (
    steps: PhoneSteps,
    captcha: InstanceType<typeof CaptchaPass>,
    { SMSSedningError }: PhoneRegistrationEvents,
  ) =>
  async (left: AbortSignal): Promise<void> => {
    const PhoneNumber = steps.phoneNumber.peek();
    const token = await captcha.take();
    await haveChallenge();
    left.throwIfAborted();
    if (token === undefined) return;
    const answer = await send(PhoneNumber, token);
    left.throwIfAborted();
    if (!answer) showFeedback(t.late, FeedbackMessage_Type.Warning);
    else if (answer.IsBlocked || !answer.IsQIn) {
      const { IsQIn, IsBlocked, BlockedMinutes } = answer;
      logSendingError(IsQIn, IsBlocked, BlockedMinutes);
      throw SMSSedningError(IsQIn, IsBlocked, BlockedMinutes, PhoneNumber);
    }
    steps.sentCodes.value++;
    // The shopper may have changed the number meanwhile, but the code was sent to this one.
    steps.phoneNumber.value = PhoneNumber;
    steps.refusal.value = '';
    steps.show('PinCode');
  };
