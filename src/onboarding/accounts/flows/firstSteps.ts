import { MainFlow } from '../../MainFlow.ts';
import { KxAccountExist } from './KxAccountExist.ts';
import { KxExistAccountFlow } from './KxExistAccountFlow.ts';

/** What a customer with an account has to answer first: changed terms come before a household's invitation. */
export function CalculateNextStepForAccountExist(
  MainFlowStep: MainFlow,
  HouseholdMemeberId: number,
  ShowTerms: boolean,
): KxAccountExist | 0 {
  if (MainFlowStep !== MainFlow.AccountExist) return 0;
  if (ShowTerms) return KxAccountExist.Terms;
  return HouseholdMemeberId ? KxAccountExist.HouseHold : 0;
}

/** A card holder begins with the consents: those that have changed, or all of them. */
export const CalculateNextStepForExistAccount = (ShowTerms: boolean): KxExistAccountFlow =>
  ShowTerms ? KxExistAccountFlow.ChangeTerms : KxExistAccountFlow.Terms;
