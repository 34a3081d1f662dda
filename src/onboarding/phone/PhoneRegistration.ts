import { createModel } from '@preact/signals-core';
import { SetStepBack } from '../../phoneData/activity/AddActivity.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { background } from '../../runtime/work/run.ts';
import { untilGone } from '../../runtime/work/untilGone.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { logPhoneTyped } from './activities.ts';
import { CaptchaPass } from './CaptchaPass.ts';
import { newcomer } from './checkCode.ts';
import { codeSender } from './codeSender.ts';
import { codeTaker } from './codeTaker.ts';
import { explainFailure } from './explainFailure.ts';
import { type PhoneRegistrationEvents, phoneSteps } from './phoneSteps.ts';
import { renewChallenge } from './QIn.ts';
import { forgetCode, hasCode, signInAttempt } from './signInAttempt.ts';

/** The sign-in from the phone number to the accepted code. */
export const PhoneRegistration = createModel((events: PhoneRegistrationEvents, isBack = false) => {
  const steps = phoneSteps(isBack);
  const { step, canContinue, rightCode, show } = steps;
  const captcha = new CaptchaPass();
  const sendCode = codeSender(steps, captcha, events);
  const { takeTypedCode, takeAcceptedCode } = codeTaker(steps, events);
  const next = new OneAtATime();
  untilGone().addEventListener('abort', () => next.stop());

  /** Runs one task at a time: the button, the last digit and the SMS reader may all start the same one. */
  const run = (work: (left: AbortSignal) => Promise<unknown>) =>
    next.run<void>(async (left) => {
      try {
        await work(left);
      } catch (failure) {
        left.throwIfAborted();
        const { explained, isRefusal } = explainFailure(failure);
        // Only a refusal ends the code: after a lost connection it still counts, and what was typed stays.
        if (isRefusal) forgetCode();
        if (isRefusal && step.peek() === 'PinCode') show('SendSms');
        throw explained;
      }
    });

  const takeNumber = (PhoneNumber: string, IsValid: boolean, CountryCode: string, Token: string) => {
    steps.phoneNumber.value = PhoneNumber;
    canContinue.value = IsValid;
    captcha.keep(Token);
    if (!IsValid) return;
    signInAttempt.PhoneNumber.value = PhoneNumber;
    logPhoneTyped(PhoneNumber, CountryCode);
  };

  const BackOnClick = (): Onward => {
    next.stop();
    const isFirst = step.peek() === 'SendSms';
    background('SetStepBack', () => SetStepBack(isFirst ? 0 : 1));
    if (isFirst) {
      signInAttempt.PhoneNumber.value = '';
      return events.OnBackEvent();
    }
    show('SendSms');
    return undefined;
  };

  /** Sends another code to the same number. */
  const SendCode = () =>
    run(async (left) => {
      await renewChallenge();
      await sendCode(left);
    });

  return {
    ...steps,
    isAtWork: next.isRunning,
    captcha,
    takeNumber,
    BackOnClick,
    SendCode,
    NextOnClick: () => run(hasCode(steps.phoneNumber.peek()) ? takeAcceptedCode : sendCode),
    PinCodeTyped: (code: string) => run((left) => takeTypedCode(code, left)),
    /** Goes on when the app was closed after the right code. */
    resume: async () => {
      if (steps.isResuming.peek()) await run(takeAcceptedCode);
    },
    createCard: () => events.Finish(newcomer(steps.phoneNumber.peek(), rightCode.peek())),
  };
});
