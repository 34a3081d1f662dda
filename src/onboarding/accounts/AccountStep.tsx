import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { MainFlow } from '../MainFlow.ts';
import type { PhoneAnswer } from '../phone/checkCode.ts';
import { AccountExist } from './AccountExist.tsx';
import { AccountExistMain } from './AccountExistMain.tsx';
import { CalculateNextStepForAccountExist, CalculateNextStepForExistAccount } from './flows/firstSteps.ts';
import { NewAccountMain } from './NewAccountMain.tsx';

interface Inputs {
  Step: MainFlow;
  found: PhoneAnswer;
  Locale: string;
  IsIos: boolean;
  Login(IsFromRegister: boolean): unknown;
  Back(NextStep: MainFlow): unknown;
  Error(Message: string, ErrorTypeId: string, ScreenErrorTypeId: ScreenErrorType | ''): unknown;
  KXCardEvent(): unknown;
}

/** What stands between the right code and the login, for whoever has no account or has something to answer. */
export function AccountStep({ Step, found, Login, Back, Error: fail, ...inputs }: Inputs) {
  const { PhoneNumber, ShowTermsExistUser, HouseholdMemberId } = found;
  const toTheNumber = () => Back(MainFlow.VerifyPhoneNumber);
  if (Step === MainFlow.NewAccount)
    return (
      <NewAccountMain
        {...inputs}
        {...found}
        Finish={() => Login(true)}
        Back={Back}
        ErrorMessage={(Message) => fail(Message, '', '')}
      />
    );
  if (Step === MainFlow.AssociateWithAccount)
    return (
      <AccountExistMain
        {...inputs}
        {...found}
        StepInput={CalculateNextStepForExistAccount(ShowTermsExistUser)}
        PhoneCode={PhoneNumber}
        Finish={() => Login(true)}
        Back={toTheNumber}
        Error={(Message, ScreenErrorTypeId) => fail(Message, '', ScreenErrorTypeId)}
      />
    );
  return (
    <AccountExist
      {...found}
      StepInput={CalculateNextStepForAccountExist(Step, HouseholdMemberId, ShowTermsExistUser)}
      Finish={() => Login(false)}
      Back={toTheNumber}
      Error={(Message) => fail(Message, '', '')}
    />
  );
}
