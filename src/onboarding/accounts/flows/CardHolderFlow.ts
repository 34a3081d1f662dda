import { createModel } from '@preact/signals-core';
import { MainFlow } from '../../MainFlow.ts';
import { KxExistAccountFlow } from './KxExistAccountFlow.ts';
import type { SignUpInputs } from './SignUpInputs.ts';
import { AcceptTerms, AnswerInvitationOfCardHolder, CreateExistedUserInVuzire } from './signUpCalls.ts';
import { signUpFlow } from './signUpFlow.ts';
import type { Host } from './unfinishedAccount.ts';

const { Terms, ChangeTerms, StoreAssignedAutomaticly, SelectStore, HouseHold, Confirmation } =
  KxExistAccountFlow;

export interface CardHolderInputs extends SignUpInputs {
  StepInput: KxExistAccountFlow;
  /** The store that the back end knows for the card. */
  StoreId: number;
  CustomerExternalId: string;
}

/** Creates an account for a card that the customer has already. */
export const CardHolderFlow = createModel((host: Host<CardHolderInputs>) => {
  const flow = signUpFlow<KxExistAccountFlow>(host, {
    Widget: 'AccountExistMain',
    firstStep: host.current.StepInput,
    storeStep: StoreAssignedAutomaticly,
    createAccount: (DeafultStoreId) => {
      const { Locale: DeafultLocale, CustomerExternalId, PinCode, PhoneNumber } = host.current;
      const card = { CustomerExternalId, PinCode, PhoneNumber };
      return CreateExistedUserInVuzire({ DeafultStoreId, DeafultLocale, ...card });
    },
    acceptTerms: AcceptTerms,
    sendDecision: AnswerInvitationOfCardHolder,
  });
  const { step, canContinue } = flow;
  flow.storeId.value = host.current.StoreId;

  const NextOnClick = (): unknown => {
    const left = step.peek();
    if ((left === Terms || left === ChangeTerms) && canContinue.peek()) step.value = StoreAssignedAutomaticly;
    if (left === StoreAssignedAutomaticly) return flow.storeIsChosen();
  };

  const AccountExist_ConfirmationIsValid = (IsValid: boolean): void => {
    canContinue.value = IsValid;
    flow.log('AccountExist_ConfirmationIsValid', 'AccountExist_ConfirmationIsValid');
  };

  const BackOnClick = (): unknown => {
    const left = flow.leaveStep();
    if (left === SelectStore || left === HouseHold || left === Confirmation) {
      flow.recordStepBack(7);
      step.value = StoreAssignedAutomaticly;
    } else if (left === Terms || left === ChangeTerms || left === StoreAssignedAutomaticly) {
      flow.recordStepBack(1);
      step.value = host.current.StepInput;
      return host.current.Back(MainFlow.VerifyPhoneNumber);
    }
  };

  return { ...flow, NextOnClick, BackOnClick, AccountExist_ConfirmationIsValid };
});
