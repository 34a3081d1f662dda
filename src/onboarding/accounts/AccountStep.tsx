/*
 * Chooses one of three flows by the `NextStep` that came with the accepted code, and works out
 * where the flow begins. The newcomer's flow gets no `StepInput` from here.
 */
import type { Onward } from '../../runtime/work/Way.ts';
import { MainFlow } from '../MainFlow.ts';
import type { PhoneAnswer } from '../phone/checkCode.ts';
import { AccountExist } from './AccountExist.tsx';
import { AccountExistMain } from './AccountExistMain.tsx';
import { CalculateNextStepForAccountExist, CalculateNextStepForExistAccount } from './flows/firstSteps.ts';
import { NewAccountMain } from './NewAccountMain.tsx';

interface Inputs {
  found: PhoneAnswer;
  Locale: string;
  Login(): unknown;
  Back(NextStep: MainFlow): unknown;
  KXCardEvent(): Onward;
}

/** The steps between the right code and the login, for a shopper without an account or with something to answer. */
export function AccountStep({ found, Login, ...inputs }: Inputs) {
  const { NextStep, ShowTermsExistUser, HouseholdMemberId } = found;
  // `found` is spread last, so its fields win over inputs of the same name. Finishing any of the
  // flows means starting the login.
  const common = { ...inputs, ...found, Finish: Login };
  if (NextStep === MainFlow.NewAccount) return <NewAccountMain {...common} />;
  if (NextStep === MainFlow.AssociateWithAccount)
    return <AccountExistMain {...common} StepInput={CalculateNextStepForExistAccount(ShowTermsExistUser)} />;
  // `RegistrationMainWidgetNew` makes the same calculation, and logs in directly if it yields no
  // step.
  const first = CalculateNextStepForAccountExist(NextStep, HouseholdMemberId, ShowTermsExistUser);
  return <AccountExist {...common} StepInput={first} />;
}
