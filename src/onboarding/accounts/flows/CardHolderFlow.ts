import { createModel } from '@preact/signals-core';
import { MainFlow } from '../../MainFlow.ts';
import type { Host } from './accountFlow.ts';
import { KxExistAccountFlow } from './KxExistAccountFlow.ts';
import type { SignUpInputs } from './SignUpInputs.ts';
import { AcceptTerms, AnswerInvitationOfCardHolder, CreateExistedUserInVuzire } from './signUpCalls.ts';
import { signUpFlow } from './signUpFlow.ts';

const { Terms, ChangeTerms, StoreAssignedAutomaticly, SelectStore, HouseHold } = KxExistAccountFlow;

export interface CardHolderInputs extends SignUpInputs {
  StepInput: KxExistAccountFlow;
  /** The store that the back end knows for the card. */
  StoreId: number;
  CustomerExternalId: string;
}

/** Gives the holder of a card an account for it. */
export const CardHolderFlow = createModel((host: Host<CardHolderInputs>) => {
  const flow = signUpFlow<KxExistAccountFlow>(host, {
    Widget: 'AccountExistMain',
    FirstStep: host.current.StepInput,
    StoreStep: StoreAssignedAutomaticly,
    createAccount: (DeafultStoreId) => {
      const { Locale: DeafultLocale, CustomerExternalId, PinCode, PhoneNumber } = host.current;
      const card = { CustomerExternalId, PinCode, PhoneNumber };
      return CreateExistedUserInVuzire({ DeafultStoreId, DeafultLocale, ...card });
    },
    acceptTerms: AcceptTerms,
    sendDecision: AnswerInvitationOfCardHolder,
  });
  const { Step, EnableButton } = flow;
  flow.StoreId.value = host.current.StoreId;

  const NextOnClick = (): unknown => {
    const left = Step.peek();
    if ((left === Terms || left === ChangeTerms) && EnableButton.peek())
      Step.value = StoreAssignedAutomaticly;
    if (left === StoreAssignedAutomaticly) return flow.storeIsChosen();
  };

  const AccountExist_ConfirmationIsValid = (IsValid: boolean): void => {
    EnableButton.value = IsValid;
    flow.log('AccountExist_ConfirmationIsValid', 'AccountExist_ConfirmationIsValid');
  };

  const BackOnClick = (): unknown => {
    const left = flow.leaveStep();
    if (left === SelectStore || left === HouseHold) {
      flow.recordStepBack(7);
      Step.value = StoreAssignedAutomaticly;
    } else if (left === Terms || left === ChangeTerms || left === StoreAssignedAutomaticly) {
      flow.recordStepBack(1);
      Step.value = host.current.StepInput;
      return host.current.Back(MainFlow.VerifyPhoneNumber);
    }
  };

  return { ...flow, NextOnClick, BackOnClick, AccountExist_ConfirmationIsValid };
});
