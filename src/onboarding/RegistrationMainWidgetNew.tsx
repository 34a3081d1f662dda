import { useSignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { AccountStep } from './accounts/AccountStep.tsx';
import { CalculateNextStepForAccountExist } from './accounts/flows/firstSteps.ts';
import { beginAccount, forgetAccount, interruptedAccount } from './accounts/flows/unfinishedAccount.ts';
import { LoggingIn } from './login/LoggingIn.tsx';
import { MainFlow } from './MainFlow.ts';
import type { PhoneAnswer } from './phone/checkCode.ts';
import type { PhoneRegistrationEvents } from './phone/PhoneRegistration.ts';
import { PhoneRegistrationMain } from './phone/PhoneRegistrationMain.tsx';

interface Inputs extends Pick<PhoneRegistrationEvents, 'Error' | 'SMSSedningError' | 'OnBackEvent'> {
  Locale: string;
  IsIos: boolean;
  /** The code is good and there is an account: the host signs the customer in. */
  Login(Phone: string, PinCode: string, IsFromRegister: boolean): Promise<unknown>;
  KXCardEvent(): unknown;
}

/** The whole sign-in, one step at a time. */
export function RegistrationMainWidgetNew({ Login, ...inputs }: Inputs) {
  const [interrupted] = useState(interruptedAccount);
  const found = useSignal<PhoneAnswer | undefined>(interrupted);
  const Step = useSignal<MainFlow>(interrupted?.NextStep ?? MainFlow.VerifyPhoneNumber);

  const logIn = async (IsFromRegister: boolean) => {
    const { PhoneNumber = '', PinCode = '' } = found.peek() ?? {};
    Step.value = MainFlow.Login;
    forgetAccount();
    try {
      await Login(PhoneNumber, PinCode, IsFromRegister);
    } catch (failure) {
      // Else the shopper would be left with a page that waits for ever.
      Step.value = MainFlow.VerifyPhoneNumber;
      throw failure;
    }
  };
  const PhoneRegistrationMainFinish = (answer: PhoneAnswer) => {
    found.value = answer;
    if (answer.NextStep === MainFlow.Login || hasNothingToAnswer(answer)) return logIn(false);
    beginAccount(answer);
    Step.value = answer.NextStep;
  };
  const goTo = (NextStep: MainFlow) => {
    Step.value = NextStep;
  };

  if (Step.value === MainFlow.Login) return <LoggingIn />;
  if (Step.value === MainFlow.VerifyPhoneNumber || !found.value)
    return <PhoneRegistrationMain {...inputs} Finish={PhoneRegistrationMainFinish} />;
  return <AccountStep {...inputs} Step={Step.value} found={found.value} Login={logIn} Back={goTo} />;
}

/** The account is said to wait for an answer, but nothing is asked: the customer just goes on. */
const hasNothingToAnswer = ({ NextStep, HouseholdMemberId, ShowTermsExistUser }: PhoneAnswer) =>
  NextStep === MainFlow.AccountExist &&
  !CalculateNextStepForAccountExist(NextStep, HouseholdMemberId, ShowTermsExistUser);
