import { useContext, useMemo, useState } from 'preact/hooks';
import { OwnPlace } from '../runtime/navigation/OwnPlace.ts';
import { UserException } from '../runtime/work/exceptions.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { forPlace } from '../runtime/work/run.ts';
import type { Onward, Way } from '../runtime/work/Way.ts';
import { AccountStep } from './accounts/AccountStep.tsx';
import { CalculateNextStepForAccountExist } from './accounts/flows/firstSteps.ts';
import { answerAfterLogin } from './accounts/flows/invitationOnTheWayIn.ts';
import {
  beginAccount,
  forgetAccount,
  found,
  leaveWhenRunOut,
  signInStep,
} from './accounts/flows/unfinishedAccount.ts';
import { LoggingIn } from './login/LoggingIn.tsx';
import { MainFlow } from './MainFlow.ts';
import type { PhoneAnswer } from './phone/checkCode.ts';
import { PhoneRegistrationMain } from './phone/PhoneRegistrationMain.tsx';
import type { PhoneRegistrationEvents } from './phone/phoneSteps.ts';
import { forgetCode, signInAttempt } from './phone/signInAttempt.ts';

interface Inputs extends Pick<PhoneRegistrationEvents, 'Error' | 'SMSSedningError' | 'OnBackEvent'> {
  Locale: string;
  /** Signs the customer in: the code is right, and there is an account. */
  Login(Phone: string, PinCode: string, IsFromRegister: boolean): Promise<Way>;
  KXCardEvent(): Onward;
}

const goTo = (NextStep: MainFlow) => {
  signInStep.value = NextStep;
};

/** The whole sign-in, one step at a time. */
export function RegistrationMainWidgetNew({ Login, ...inputs }: Inputs) {
  useState(leaveWhenRunOut);
  const login = useMemo(() => new OneAtATime(), []);

  const at = useContext(OwnPlace);
  const enter = async () => {
    const { PhoneNumber = '', PinCode = '' } = found.peek() ?? {};
    goTo(MainFlow.Login);
    try {
      const way = await Login(PhoneNumber, PinCode, PhoneNumber === signInAttempt.Newcomer.peek());
      forgetAccount();
      answerAfterLogin();
      return way;
    } catch (failure) {
      // The back end would refuse the same code again, so the sign-in needs another one.
      if (failure instanceof UserException) {
        forgetCode();
        goTo(MainFlow.VerifyPhoneNumber);
      }
      throw failure;
    }
  };
  /** Runs only once, whichever steps ask for it, and until its way has been taken. No step waits for it. */
  const logIn = () => login.run(() => forPlace(at, enter));
  const PhoneRegistrationMainFinish = (answer: PhoneAnswer) => {
    beginAccount(answer);
    if (answer.NextStep === MainFlow.Login || hasNothingToAnswer(answer)) void logIn();
  };

  if (signInStep.value === MainFlow.Login || login.isRunning.value)
    return (
      <LoggingIn
        isAtWork={login.isRunning.value}
        logIn={logIn}
        Back={() => void goTo(MainFlow.VerifyPhoneNumber)}
      />
    );
  if (signInStep.value === MainFlow.VerifyPhoneNumber || !found.value)
    return (
      <PhoneRegistrationMain
        {...inputs}
        isBack={found.value !== undefined}
        Finish={PhoneRegistrationMainFinish}
      />
    );
  return <AccountStep {...inputs} found={found.value} Login={logIn} Back={goTo} />;
}

/** The next step asks for an answer, but there is neither a document nor an invitation: so the login follows. */
const hasNothingToAnswer = ({ NextStep, HouseholdMemberId, ShowTermsExistUser }: PhoneAnswer) =>
  NextStep === MainFlow.AccountExist &&
  !CalculateNextStepForAccountExist(NextStep, HouseholdMemberId, ShowTermsExistUser);
