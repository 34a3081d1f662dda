import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';
import { LostAnswer } from '../../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { logSendingError } from './activities.ts';
import type { CaptchaPass } from './CaptchaPass.ts';
import type { PhoneRegistrationEvents, PhoneSteps } from './phoneSteps.ts';
import { haveChallenge, QIn } from './QIn.ts';
import { noteSentCode } from './signInAttempt.ts';

const t = texts({
  'pl-PL': { unsure: 'Połączenie jest słabe. Jeśli SMS nie przyjdzie, wyślij nowy kod.' },
  'en-001': { unsure: 'The connection is weak. If no SMS arrives, please send a new code.' },
});

/** Undefined when the answer is late or lost: the SMS may come all the same. */
async function send(PhoneNumber: string, token: string) {
  // Noted before the call: the SMS comes even if the app is closed before the answer is there.
  const takeBack = noteSentCode(PhoneNumber);
  const wasOnline = isOnline.peek();
  try {
    const answer = await QIn(PhoneNumber, token);
    if (answer.IsBlocked || !answer.IsQIn) takeBack();
    return answer;
  } catch (failure) {
    // Without a connection nothing has left the phone.
    if (failure instanceof LostAnswer && wasOnline) return undefined;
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
    if (!answer) showFeedback(t.unsure, FeedbackMessage_Type.Warning);
    else if (answer.IsBlocked || !answer.IsQIn) {
      const { IsQIn, IsBlocked, BlockedMinutes } = answer;
      logSendingError(IsQIn, IsBlocked, BlockedMinutes);
      throw SMSSedningError(IsQIn, IsBlocked, BlockedMinutes, PhoneNumber);
    }
    steps.sentCodes.value++;
    steps.isNewCode.value = steps.step.peek() === 'PinCode';
    // The shopper may have changed the number meanwhile, but the code was sent to this one.
    steps.phoneNumber.value = PhoneNumber;
    steps.refusal.value = '';
    steps.show('PinCode');
  };
