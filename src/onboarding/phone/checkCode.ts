import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { ClearLocalData } from '../../shell/leaving/ClearLocalData.ts';
import { MainFlow } from '../MainFlow.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';
import { CalculateNextStep, pIv } from './phoneCalls.ts';
import { refuseMarked } from './refuseMarked.ts';

/** What is known of whoever has typed the right code. */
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
  /** With `hasEnded`, the account of the phone's own customer is gone. */
  | { result: 'accepted'; answer: PhoneAnswer; hasEnded: boolean }
  | { result: 'wrong'; ErrorMessage: string }
  | { result: 'blocked'; BlockedMinutes: number }
  /** The code was right, but this customer cannot go on. */
  | { result: 'refused'; Message: string; ErrorTypeId: string; ScreenErrorTypeId: ScreenErrorType | '' };

/** Has the code checked and, only when it is the right one, asks how the customer goes on. */
export async function checkCode(PhoneNumber: string, PinCode: string): Promise<CheckedCode> {
  const checked = await pIv({ PhoneNumber, InsertedPinCode: PinCode });
  if (checked.IsBlocked) return { result: 'blocked', BlockedMinutes: checked.BlockedInMinutes };
  refuseMarked(checked.ErrorMessage);
  // Whatever does not say plainly that the code is right says that it is wrong.
  if (!checked.IsSMSSent || checked.ErrorMessage)
    return { result: 'wrong', ErrorMessage: checked.ErrorMessage };
  return findNextStep(PhoneNumber, PinCode);
}

/**
 * Asks how the customer goes on whose code was accepted. An account that was deleted on another phone leaves nothing on
 * this one either: its card is dead.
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
  if (hasEnded) await ClearLocalData();
  return { result: 'accepted', answer, hasEnded };
}

/** Somebody whom the back end does not know yet. */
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
