import { createModel } from '@preact/signals-core';
import { NewCustomerRec } from '../../../model/customer/customerRecords.ts';
import { MainFlow } from '../../MainFlow.ts';
import { forgetPersonalData, maskedTexts } from '../typedPersonalData.ts';
import { AnswerInvitation, CreateNewUserAndAcceptTerms } from './accountCalls.ts';
import { asLogged, type Host } from './accountFlow.ts';
import { KxNewAccountFlow } from './KxNewAccountFlow.ts';
import { proposeStore } from './proposeStore.ts';
import type { SignUpInputs } from './SignUpInputs.ts';
import { signUpFlow } from './signUpFlow.ts';

const { Terms, PersonalData, StoreInfo, SelectStore, HouseHold } = KxNewAccountFlow;

/** Where the way back leads, and the number that the activity log has for that step. */
const wayBack: { [Step in KxNewAccountFlow]?: [to: KxNewAccountFlow, ActivityStep: number] } = {
  [PersonalData]: [Terms, 5],
  [StoreInfo]: [PersonalData, 6],
  [SelectStore]: [StoreInfo, 7],
  [HouseHold]: [PersonalData, 6],
};

/** Makes a customer of a number that nobody knew. */
export const NewAccountFlow = createModel((host: Host<SignUpInputs>) => {
  let Customer = NewCustomerRec();
  const flow = signUpFlow<KxNewAccountFlow>(host, {
    Widget: 'NewAccountMain',
    FirstStep: Terms,
    StoreStep: StoreInfo,
    createAccount: (DeafultStoreId, AcceptedLegalDocumentIdList) => {
      const { Locale: DeafultLocale, PinCode } = host.current;
      const answers = { AcceptedLegalDocumentIdList, DeafultStoreId, DeafultLocale };
      return CreateNewUserAndAcceptTerms({ Customer, PinCode, ...answers });
    },
    sendDecision: AnswerInvitation,
  });
  const { Step, EnableButton, log } = flow;

  const NewAccount_PesonalDataDataChanged = async (CreateCustomer: NewCustomerRec, IsValid: boolean) => {
    Customer = { ...CreateCustomer, PhoneNumber: host.current.PhoneNumber };
    EnableButton.value = IsValid;
    log(
      'NewAccount_PesonalDataDataChanged',
      'Personal data changed ',
      asLogged(maskedTexts(CreateCustomer)),
      6,
    );
    flow.StoreId.value ||= await proposeStore();
    Step.value = StoreInfo;
  };

  const NextOnClick = (): unknown => {
    if (Step.peek() === Terms && EnableButton.peek()) Step.value = PersonalData;
    if (Step.peek() === StoreInfo) return flow.storeIsChosen();
  };

  const BackOnClick = (): unknown => {
    const left = flow.leaveStep();
    if (left === Terms) {
      flow.recordStepBack(1);
      return host.current.Back(MainFlow.VerifyPhoneNumber);
    }
    const [to, ActivityStep] = (left && wayBack[left]) ?? [];
    if (!to || !ActivityStep) return;
    flow.recordStepBack(ActivityStep);
    Step.value = to;
    // The consents are read once more, and decide it anew.
    if (to === Terms) EnableButton.value = false;
  };

  const NewAccount_ConfirmationFinish = (): unknown => {
    log('NewAccount_ConfirmationFinish', 'FInish proces. Go to login action. ');
    forgetPersonalData();
    return flow.ConfirmationFinish();
  };

  return {
    ...flow,
    NextOnClick,
    BackOnClick,
    NewAccount_PesonalDataDataChanged,
    NewAccount_ConfirmationFinish,
  };
});
