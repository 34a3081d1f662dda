import { signal } from '@preact/signals-core';
import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import type { Way } from '../../runtime/work/Way.ts';
import type { PhoneAnswer } from './checkCode.ts';
import { hasCode, signInAttempt } from './signInAttempt.ts';
import { VerifiyPhoneNumberFlow } from './VerifiyPhoneNumberFlow.ts';

export interface PhoneRegistrationEvents {
  Finish(answer: PhoneAnswer): void;
  Error(Message: string, ErrorTypeId: string, ScreenErrorTypeId: ScreenErrorType | ''): Way;
  /** No code can be sent to the number, or none is taken from it. */
  SMSSedningError(IsSendSms: boolean, IsBlocked: boolean, BlockedMinutes: number, PhoneNumber: string): Way;
  OnBackEvent(): Way;
}

/** What the phone part of the sign-in shows. Whoever has come back to the number finds the number. */
export function phoneSteps(isBack: boolean) {
  const phoneNumber = signal(signInAttempt.PhoneNumber.peek());
  const { SendSms, PinCode } = VerifiyPhoneNumberFlow;
  const step = signal<VerifiyPhoneNumberFlow>(!isBack && hasCode(phoneNumber.peek()) ? PinCode : SendSms);
  const canContinue = signal(false);
  const isResuming = signal(step.peek() === PinCode && signInAttempt.AcceptedCode.peek() !== '');
  return {
    phoneNumber,
    step,
    /** The code was accepted before the app was closed, and nobody has heard yet where it leads. */
    isResuming,
    canContinue,
    /** Flips to have the typed code emptied. */
    clearInput: signal(false),
    /** What was wrong with the code before. */
    refusal: signal(''),
    /** The right code. */
    rightCode: signal(''),
    /** The phone's own customer had an account with the number. */
    hasEnded: signal(false),
    /** How many codes were sent from here. */
    sentCodes: signal(0),
    show: (next: VerifiyPhoneNumberFlow): void => {
      step.value = next;
      isResuming.value = false;
      canContinue.value = false;
    },
  };
}

export type PhoneSteps = ReturnType<typeof phoneSteps>;
