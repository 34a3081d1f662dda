import { createModel, effect, signal } from '@preact/signals-core';
import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CommunicationException, UserException } from '../../runtime/work/exceptions.ts';
import { background, tolerate } from '../../runtime/work/failures.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { trace } from '../../runtime/work/trace.ts';
import { SetStepBack } from '../../store/activity/AddActivity.ts';
import { MainFlow } from '../MainFlow.ts';
import { logPhoneTyped, logSendingError } from './activities.ts';
import { CaptchaPass } from './CaptchaPass.ts';
import { checkCode, type PhoneAnswer } from './checkCode.ts';
import { QIn, renewChallenge } from './QIn.ts';
import { codeIsSent, forgetAttempt, forgetCode, signInAttempt, waitsForCode } from './signInAttempt.ts';
import { VerifiyPhoneNumberFlow } from './VerifiyPhoneNumberFlow.ts';

const { SendSms, PinCode, NoAccount } = VerifiyPhoneNumberFlow;

const t = texts({
  'pl-PL': { wrongCode: 'To nie jest właściwy kod. Sprawdź SMS i wpisz kod jeszcze raz.' },
  'en-001': { wrongCode: 'That is not the right code. Check the SMS and type the code once more.' },
});

export interface PhoneRegistrationEvents {
  Finish(answer: PhoneAnswer): unknown;
  Error(Message: string, ErrorTypeId: string, ScreenErrorTypeId: ScreenErrorType | ''): unknown;
  /** No code can be sent to the number, or none is taken from it. */
  SMSSedningError(
    IsSendSms: boolean,
    IsBlocked: boolean,
    BlockedMinutes: number,
    PhoneNumber: string,
  ): unknown;
  OnBackEvent(): unknown;
}

class Registration {
  readonly Step = signal<VerifiyPhoneNumberFlow>(waitsForCode() ? PinCode : SendSms);
  readonly Number = signal(signInAttempt.PhoneNumber.peek());
  readonly EnableButton = signal(false);
  /** Flips to have the typed code emptied. */
  readonly ClearInput = signal(false);
  /** What was wrong with the code before. */
  readonly refusal = signal('');
  readonly captcha = new CaptchaPass();
  readonly #next = new OneAtATime();
  readonly IsWorking = this.#next.isRunning;
  readonly #events: PhoneRegistrationEvents;
  #ActivationCode = '';

  constructor(events: PhoneRegistrationEvents) {
    this.#events = events;
    effect(() => () => this.#next.stop());
  }

  PhoneNumberTyped = (PhoneNumber: string, IsValid: boolean, CountryCode: string, Token: string): void => {
    this.Number.value = PhoneNumber;
    this.EnableButton.value = IsValid;
    this.captcha.keep(Token);
    if (!IsValid) return;
    signInAttempt.PhoneNumber.value = PhoneNumber;
    logPhoneTyped(PhoneNumber, CountryCode);
  };

  PinCodeTyped = (code: string): Promise<void> => {
    this.#ActivationCode = code;
    return this.NextOnClick();
  };

  /** The button, the last digit and the SMS reader may all ask for it at once. */
  NextOnClick = (): Promise<void> =>
    this.#next.run<void>(async (left) => {
      try {
        await (this.Step.peek() === SendSms ? this.#sendCode(left) : this.#checkCode(left));
      } catch (failure) {
        left.throwIfAborted();
        throw this.#fail(failure);
      }
    });

  async #sendCode(left: AbortSignal): Promise<void> {
    const PhoneNumber = this.Number.peek();
    const token = await this.captcha.take();
    left.throwIfAborted();
    if (token === undefined) return;
    const { IsQIn, IsBlocked, BlockedMinutes } = await QIn(PhoneNumber, token);
    left.throwIfAborted();
    if (IsBlocked || !IsQIn) return this.#refuseNumber(IsQIn, IsBlocked, BlockedMinutes);
    codeIsSent(PhoneNumber);
    // The shopper may have typed on meanwhile, but this is where the code is.
    this.Number.value = PhoneNumber;
    this.refusal.value = '';
    this.Step.value = PinCode;
    this.EnableButton.value = false;
  }

  async #checkCode(left: AbortSignal): Promise<void> {
    const checked = await checkCode(this.Number.peek(), this.#ActivationCode);
    left.throwIfAborted();
    if (checked.result === 'wrong') {
      this.refusal.value = checked.ErrorMessage || t.wrongCode;
      this.ClearInput.value = !this.ClearInput.peek();
      return;
    }
    // The login takes the code once more, and may have to be tried again.
    if (checked.result !== 'accepted' || checked.answer.NextStep !== MainFlow.Login) forgetCode();
    if (checked.result === 'blocked') return this.#refuseNumber(false, true, checked.BlockedMinutes);
    if (checked.result === 'refused')
      this.#events.Error(checked.Message, checked.ErrorTypeId, checked.ScreenErrorTypeId);
    else if (checked.answer.NextStep === MainFlow.NewAccount) this.Step.value = NoAccount;
    else this.#events.Finish(checked.answer);
  }

  async #refuseNumber(IsSendSms: boolean, IsBlocked: boolean, BlockedMinutes: number): Promise<void> {
    logSendingError(IsSendSms, IsBlocked, BlockedMinutes);
    await this.#events.SMSSedningError(IsSendSms, IsBlocked, BlockedMinutes, this.Number.peek());
  }

  /** A failed check leads back to the number. What nobody can explain here goes on as it is. */
  #fail(failure: unknown): unknown {
    trace('PhoneRegistrationMain.NextOnClick', 'failed', failure);
    const isCommunication = failure instanceof CommunicationException;
    if (!isCommunication && !(failure instanceof UserException)) return failure;
    // After a lost connection the code is still good: the sign-in opens on it again.
    if (!isCommunication) forgetCode();
    if (this.Step.peek() === PinCode) this.#showNumber();
    const name = isCommunication ? 'CommunicationProblem' : 'SMSRestriction';
    return new UserException(`VQM_Onboarding_MCW.${name}`, failure.message, { cause: failure });
  }

  #showNumber(): void {
    this.Step.value = SendSms;
    this.EnableButton.value = false;
  }

  /** Another code is wanted: the shopper sees once more where it goes. */
  SendCode = (): void => {
    background('GenerateJWT_Challenge', renewChallenge);
    forgetCode();
    this.#showNumber();
  };

  BackOnClick = async (): Promise<void> => {
    this.#next.stop();
    const isFirst = this.Step.peek() === SendSms;
    await tolerate('SetStepBack', () => SetStepBack(isFirst ? 0 : 1));
    if (isFirst) forgetAttempt();
    else forgetCode();
    if (isFirst) this.#events.OnBackEvent();
    else this.#showNumber();
  };

  UtworzNowaKarteOnClick = (): void => {
    this.#events.Finish({
      NextStep: MainFlow.NewAccount,
      PhoneNumber: this.Number.peek(),
      CustomerId: 0,
      StoreId: 0,
      HouseholdMemberId: 0,
      ShowTermsExistUser: false,
      PinCode: this.#ActivationCode,
      CustomerExternalId: '',
    });
  };
}

/** The way from a phone number to an accepted code. */
export const PhoneRegistration = createModel(
  (events: PhoneRegistrationEvents): Omit<Registration, never> => new Registration(events),
);
