import { MainFlow } from '../../MainFlow.ts';
import { AccountFlow } from './AccountFlow.ts';
import { AcceptTermsOfExistingAccount, AnswerInvitationOfExistingAccount } from './accountCalls.ts';
import { KxAccountExist } from './KxAccountExist.ts';

export interface ExistingAccountInputs {
  StepInput: KxAccountExist | 0;
  CustomerId: number;
  CustomerExternalId: string;
  HouseholdMemberId: number;
  Finish(NextStep: MainFlow, CustomerId: number): unknown;
  Back(NextStep: MainFlow): unknown;
  Error(Message: string): unknown;
}

/** Asks what a customer has to answer before the login. */
export class ExistingAccountFlow extends AccountFlow<KxAccountExist | 0, ExistingAccountInputs> {
  constructor(inputs: ExistingAccountInputs) {
    super('AccountExist', inputs.StepInput, inputs);
  }

  NextOnClick = (): unknown => {
    if (this.Step.peek() === KxAccountExist.HouseHold) return this.work(this.#answerInvitation);
    if (this.EnableButton.peek()) return this.work(this.#acceptTerms);
  };

  #acceptTerms = async (): Promise<void> => {
    const { CustomerId, HouseholdMemberId } = this.inputs;
    const AcceptedLegalDocumentIdList = [...this.AcceptedLegalDocumentIdList.peek()];
    await AcceptTermsOfExistingAccount({ AcceptedLegalDocumentIdList, CustomerId });
    if (HouseholdMemberId) this.Step.value = KxAccountExist.HouseHold;
    else this.#finish();
  };

  #answerInvitation = async (): Promise<void> => {
    const { CustomerId, HouseholdMemberId } = this.inputs;
    const IsAccept = this.HouseholdAnswer;
    await AnswerInvitationOfExistingAccount({ HouseholdMemberId, IsAccept, CustomerId });
    this.#finish();
  };

  /** Nobody waits for the login here: its failure is none of these answers. */
  #finish(): void {
    this.inputs.Finish(MainFlow.Login, this.inputs.CustomerId);
  }

  protected fail = (Message: string) => this.inputs.Error(Message);

  BackOnClick = async (): Promise<void> => {
    if (this.leaveStep() !== KxAccountExist.Terms) return;
    await this.recordStepBack(3);
    await this.inputs.Back(MainFlow.VerifyPhoneNumber);
  };
}
