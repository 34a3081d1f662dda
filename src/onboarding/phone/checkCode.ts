import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { ClearLocalData } from '../../shell/leaving/ClearLocalData.ts';
import { signingIn } from '../../shell/leaving/farewell.ts';
import { MainFlow } from '../MainFlow.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';
import { CalculateNextStep, pIv } from './phoneCalls.ts';
import { refuseMarked } from './refuseMarked.ts';
import { keepAttempt } from './signInAttempt.ts';

/** What the back end has told about the customer after the right code. */
export interface PhoneAnswer {
  NextStep: MainFlow;
  PhoneNumber: string;
  CustomerId: number;
  StoreId: number;
  /** A household's invitation that waits for an answer. */
  HouseholdMemberId: number;
  ShowTermsExistUser: boolean;
  PinCode: string;
  CustomerExternalId: string;
}

export type CheckedCode =
  /** With `hasEnded`, the account of this phone's own customer was deleted. */
  | { result: 'accepted'; answer: PhoneAnswer; hasEnded: boolean }
  | { result: 'wrong'; ErrorMessage: string }
  | { result: 'blocked'; BlockedMinutes: number }
  /** The code was right, but this customer cannot go on. */
  | { result: 'refused'; Message: string; ErrorTypeId: string; ScreenErrorTypeId: ScreenErrorType | '' };

/** Checks the code and, only when it is right, asks for the customer's next step. */
export async function checkCode(PhoneNumber: string, PinCode: string): Promise<CheckedCode> {
  // The former customer's logout may still be on its way. It would end the accepted code, too.
  const checked = await signingIn(() => pIv({ PhoneNumber, InsertedPinCode: PinCode }));
  if (checked.IsBlocked) return { result: 'blocked', BlockedMinutes: checked.BlockedInMinutes };
  refuseMarked(checked.ErrorMessage);
  // Any answer that does not clearly accept the code counts as a refusal.
  if (!checked.IsSMSSent || checked.ErrorMessage)
    return { result: 'wrong', ErrorMessage: checked.ErrorMessage };
  return findNextStep(PhoneNumber, PinCode);
}

/**
 * Asks for the next step after an accepted code. When the account of this phone's customer was deleted on another
 * phone, its data goes here too: the card no longer works.
 */
export async function findNextStep(PhoneNumber: string, PinCode: string): Promise<CheckedCode> {
  const next = await CalculateNextStep({ PhoneNumber });
  const { ErrorMessage: Message, ErrorTypeIdentifier: ErrorTypeId, ScreenErrorTypeId } = next;
  const NextStep = Object.values(MainFlow).find((step) => step === next.NextStep);
  if (!NextStep || Message || ErrorTypeId || ScreenErrorTypeId)
    return { result: 'refused', Message, ErrorTypeId, ScreenErrorTypeId };
  const answer: PhoneAnswer = {
    NextStep,
    PhoneNumber,
    CustomerId: next.CustomerId,
    StoreId: next.DefaultStore,
    HouseholdMemberId: next.HouseholdMemberId,
    ShowTermsExistUser: next.ShowTerms,
    PinCode,
    CustomerExternalId: next.CustomerExternalId,
  };
  const hasEnded =
    NextStep === MainFlow.NewAccount && PhoneNumber === VQM_Onboarding_MCW.OwnPhoneNumber.peek();
  if (hasEnded) await keepAttempt(ClearLocalData);
  return { result: 'accepted', answer, hasEnded };
}

/** The answer for a number that the back end does not know. */
export const newcomer = (PhoneNumber: string, PinCode: string): PhoneAnswer => ({
  NextStep: MainFlow.NewAccount,
  PhoneNumber,
  CustomerId: 0,
  StoreId: 0,
  HouseholdMemberId: 0,
  ShowTermsExistUser: false,
  PinCode,
  CustomerExternalId: '',
});
