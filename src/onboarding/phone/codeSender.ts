import { logSendingError } from './activities.ts';
import type { CaptchaPass } from './CaptchaPass.ts';
import type { PhoneRegistrationEvents, PhoneSteps } from './phoneSteps.ts';
import { QIn } from './QIn.ts';
import { codeIsSent } from './signInAttempt.ts';

/** Has a code sent to the number, and shows where it can be typed. */
export const codeSender =
  (
    steps: PhoneSteps,
    captcha: InstanceType<typeof CaptchaPass>,
    { SMSSedningError }: PhoneRegistrationEvents,
  ) =>
  async (left: AbortSignal): Promise<unknown> => {
    const PhoneNumber = steps.Number.peek();
    const token = await captcha.take();
    left.throwIfAborted();
    if (token === undefined) return;
    const { IsQIn, IsBlocked, BlockedMinutes } = await QIn(PhoneNumber, token);
    left.throwIfAborted();
    if (IsBlocked || !IsQIn) {
      logSendingError(IsQIn, IsBlocked, BlockedMinutes);
      return SMSSedningError(IsQIn, IsBlocked, BlockedMinutes, PhoneNumber);
    }
    codeIsSent(PhoneNumber);
    steps.SentCodes.value++;
    // The shopper may have typed on meanwhile, but this is where the code is.
    steps.Number.value = PhoneNumber;
    steps.refusal.value = '';
    steps.show('PinCode');
  };
