import { texts } from '../../runtime/values/texts.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { MainFlow } from '../MainFlow.ts';
import { logSendingError } from './activities.ts';
import { type CheckedCode, checkCode, findNextStep } from './checkCode.ts';
import type { PhoneRegistrationEvents, PhoneSteps } from './phoneSteps.ts';
import { acceptedCode, forgetCode, keepAcceptedCode } from './signInAttempt.ts';

const t = texts({
  'pl-PL': { wrongCode: 'Ten kod jest błędny albo wygasł. Sprawdź ostatni SMS lub wyślij nowy kod.' },
  'en-001': { wrongCode: 'That code is wrong or has expired. Check the latest SMS, or send a new code.' },
});

/** Checks a code, and leads on after the right one. */
export function codeTaker(steps: PhoneSteps, events: PhoneRegistrationEvents) {
  const { rightCode, clearInput, hasEnded, refusal, show } = steps;

  const goOn = (checked: CheckedCode): void => {
    if (checked.result === 'wrong') {
      refusal.value = checked.ErrorMessage || t.wrongCode;
      clearInput.value = !clearInput.peek();
      return;
    }
    if (checked.result === 'accepted') {
      const { answer } = checked;
      rightCode.value = answer.PinCode;
      hasEnded.value = checked.hasEnded;
      if (answer.NextStep === MainFlow.NewAccount) show('NoAccount');
      else events.Finish(answer);
      return;
    }
    forgetCode();
    if (checked.result === 'refused')
      throw events.Error(checked.Message, checked.ErrorTypeId, checked.ScreenErrorTypeId);
    logSendingError(false, true, checked.BlockedMinutes);
    throw events.SMSSedningError(false, true, checked.BlockedMinutes, steps.phoneNumber.peek());
  };

  return {
    takeTypedCode: async (PinCode: string, left: AbortSignal): Promise<void> => {
      const checked = await checkCode(steps.phoneNumber.peek(), PinCode);
      // Stored before the next step shows, because the app may be closed at any moment.
      if (checked.result === 'accepted') await tolerate('keepAcceptedCode', () => keepAcceptedCode(PinCode));
      left.throwIfAborted();
      goOn(checked);
    },

    /** Goes on with a code that was accepted before, without asking for it again. */
    takeAcceptedCode: async (left: AbortSignal): Promise<void> => {
      const code = await acceptedCode();
      const checked = code && (await findNextStep(steps.phoneNumber.peek(), code));
      left.throwIfAborted();
      if (checked) goOn(checked);
      else show('PinCode');
    },
  };
}
