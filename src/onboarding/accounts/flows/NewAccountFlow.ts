import { createModel } from '@preact/signals-core';
import { NewCustomerRec } from '../../../model/customer/customerRecords.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { showNews } from '../../../runtime/work/feedback.ts';
import { MainFlow } from '../../MainFlow.ts';
import { ClearCustomerDataLocalVariable, maskedTexts } from '../typedPersonalData.ts';
import { asLogged } from './accountFlow.ts';
import { KxNewAccountFlow } from './KxNewAccountFlow.ts';
import { proposeStore } from './proposeStore.ts';
import type { SignUpInputs } from './SignUpInputs.ts';
import { AnswerInvitation, CreateNewUserAndAcceptTerms } from './signUpCalls.ts';
import { signUpFlow } from './signUpFlow.ts';
import type { Host } from './unfinishedAccount.ts';

const t = texts({
  'pl-PL': {
    toCheck: 'Konto mogło powstać już wcześniej. Sprawdź w Profilu, czy imię i zgody są takie, jak chcesz.',
  },
  'en-001': {
    toCheck:
      'Your account may have been created earlier. Please check your name and your consents in your profile.',
  },
});

const { Terms, PersonalData, StoreInfo, SelectStore, HouseHold } = KxNewAccountFlow;

/** Where the way back leads, and the number that the activity log has for that step. */
const wayBack: { [Step in KxNewAccountFlow]?: [to: KxNewAccountFlow, ActivityStep: number] } = {
  [PersonalData]: [Terms, 5],
  [StoreInfo]: [PersonalData, 6],
  [SelectStore]: [StoreInfo, 7],
  [HouseHold]: [PersonalData, 6],
};

/** Creates an account for a phone number that the back end does not know. */
export const NewAccountFlow = createModel((host: Host<SignUpInputs>) => {
  let Customer = NewCustomerRec();
  /** The different names and consents that were sent so far: the account has those of one try. */
  const given = new Set<string>();
  const note = (LegalDocumentIdList: number[]) => given.add(JSON.stringify([Customer, LegalDocumentIdList]));
  const flow = signUpFlow<KxNewAccountFlow>(host, {
    Widget: 'NewAccountMain',
    firstStep: Terms,
    storeStep: StoreInfo,
    createAccount: (DeafultStoreId, AcceptedLegalDocumentIdList) => {
      const { Locale: DeafultLocale, PinCode } = host.current;
      note(AcceptedLegalDocumentIdList);
      const answers = { AcceptedLegalDocumentIdList, DeafultStoreId, DeafultLocale };
      return CreateNewUserAndAcceptTerms({ Customer, PinCode, ...answers });
    },
    foundAccount(AcceptedLegalDocumentIdList) {
      note(AcceptedLegalDocumentIdList);
      // It is not known which try has created the account, and so which of these answers it has.
      if (given.size > 1) showNews(t.toCheck);
    },
    sendDecision: AnswerInvitation,
  });
  const { step, canContinue, log } = flow;

  const NewAccount_PesonalDataDataChanged = async (CreateCustomer: NewCustomerRec, IsValid: boolean) => {
    const { PhoneNumber } = host.current;
    Customer = { ...CreateCustomer, PhoneNumber };
    canContinue.value = IsValid;
    log(
      'NewAccount_PesonalDataDataChanged',
      'Personal data changed ',
      asLogged({ ...maskedTexts(CreateCustomer), PhoneNumber }),
      6,
    );
    flow.storeId.value ||= await proposeStore();
    step.value = StoreInfo;
  };

  const NextOnClick = (): unknown => {
    if (step.peek() === Terms && canContinue.peek()) step.value = PersonalData;
    if (step.peek() === StoreInfo) return flow.storeIsChosen();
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
    step.value = to;
    // The list of consents loads again, and decides whether the shopper can go on.
    if (to === Terms) canContinue.value = false;
  };

  const NewAccount_ConfirmationFinish = (): unknown => {
    log('NewAccount_ConfirmationFinish', 'FInish proces. Go to login action. ');
    ClearCustomerDataLocalVariable();
    return flow.finish();
  };

  return {
    ...flow,
    NextOnClick,
    BackOnClick,
    NewAccount_PesonalDataDataChanged,
    NewAccount_ConfirmationFinish,
  };
});
