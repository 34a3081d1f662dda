import { signal } from '@preact/signals-core';
import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import type { Way } from '../../runtime/work/Way.ts';
import type { PhoneAnswer } from './checkCode.ts';
import { hasCode, signInAttempt } from './signInAttempt.ts';
import { VerifiyPhoneNumberFlow } from './VerifiyPhoneNumberFlow.ts';

export interface PhoneRegistrationEvents {
  Finish(answer: PhoneAnswer): void;
  Error(Message: string, ErrorTypeId: string, ScreenErrorTypeId: ScreenErrorType | ''): Way;
  /** No code can be sent to the number, or it is blocked after too many wrong ones. */
  SMSSedningError(IsSendSms: boolean, IsBlocked: boolean, BlockedMinutes: number, PhoneNumber: string): Way;
  OnBackEvent(): Way;
}

/** The state of the sign-in's phone part. With `isBack`, it begins with the number even if there is a code. */
export function phoneSteps(isBack: boolean) {
  const phoneNumber = signal(signInAttempt.PhoneNumber.peek());
  const { SendSms, PinCode } = VerifiyPhoneNumberFlow;
  const step = signal<VerifiyPhoneNumberFlow>(!isBack && hasCode(phoneNumber.peek()) ? PinCode : SendSms);
  const canContinue = signal(false);
  const isResuming = signal(step.peek() === PinCode && signInAttempt.AcceptedCode.peek() !== '');
  return {
    phoneNumber,
    step,
    /** The code was accepted before the app was closed, but the next step is not known yet. */
    isResuming,
    canContinue,
    /** Changes to have the boxes of the code cleared. */
    clearInput: signal(false),
    /** Why the last code was refused; empty when none was. */
    refusal: signal(''),
    /** The right code. */
    rightCode: signal(''),
    /** The account of this phone's own customer was deleted. */
    hasEnded: signal(false),
    /** How many codes were sent from here. */
    sentCodes: signal(0),
    /** The last one was sent in place of another. */
    isNewCode: signal(false),
    show: (next: VerifiyPhoneNumberFlow): void => {
      step.value = next;
      isResuming.value = false;
      canContinue.value = false;
    },
  };
}

export type PhoneSteps = ReturnType<typeof phoneSteps>;
