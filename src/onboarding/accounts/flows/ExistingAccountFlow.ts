import { createModel } from '@preact/signals-core';
import { giveConsents } from '../../legal/acceptNewDocuments.ts';
import { MainFlow } from '../../MainFlow.ts';
import { accountFlow } from './accountFlow.ts';
import { answerBeforeLogin } from './invitationOnTheWayIn.ts';
import { KxAccountExist } from './KxAccountExist.ts';
import { AcceptTermsOfExistingAccount, AnswerInvitationOfExistingAccount } from './signUpCalls.ts';
import type { Host } from './unfinishedAccount.ts';

export interface ExistingAccountInputs {
  StepInput: KxAccountExist | 0;
  CustomerId: number;
  CustomerExternalId: string;
  HouseholdMemberId: number;
  Finish(NextStep: MainFlow, CustomerId: number): unknown;
  Back(NextStep: MainFlow): unknown;
}

/** Asks what a customer has to answer before the login. */
export const ExistingAccountFlow = createModel((host: Host<ExistingAccountInputs>) => {
  const flow = accountFlow<KxAccountExist | 0>('AccountExist', host.current.StepInput);
  const { step, canContinue } = flow;

  /** Not awaited: a failed login is no failure of this step. */
  const finish = () => void host.current.Finish(MainFlow.Login, host.current.CustomerId);

  const acceptTerms = async (): Promise<void> => {
    const { CustomerId, HouseholdMemberId } = host.current;
    const AcceptedLegalDocumentIdList = [...flow.accepted.peek()];
    await giveConsents(AcceptedLegalDocumentIdList, () =>
      AcceptTermsOfExistingAccount({ AcceptedLegalDocumentIdList, CustomerId }),
    );
    if (HouseholdMemberId) step.value = KxAccountExist.HouseHold;
    else finish();
  };

  const HouseHold_AcceptHouseHoldAnswer = (IsAccept: boolean): unknown => {
    const { CustomerId, HouseholdMemberId } = host.current;
    flow.logHouseholdAnswer(IsAccept);
    const decision = { HouseholdMemberId, IsAccept };
    return flow.work(async () => {
      await answerBeforeLogin(decision, () => AnswerInvitationOfExistingAccount({ ...decision, CustomerId }));
      finish();
    });
  };

  const BackOnClick = (): unknown => {
    if (flow.leaveStep() !== KxAccountExist.Terms) return;
    flow.recordStepBack(1);
    return host.current.Back(MainFlow.VerifyPhoneNumber);
  };

  return {
    ...flow,
    HouseHold_AcceptHouseHoldAnswer,
    BackOnClick,
    NextOnClick: (): unknown => canContinue.peek() && flow.work(acceptTerms),
  };
});
