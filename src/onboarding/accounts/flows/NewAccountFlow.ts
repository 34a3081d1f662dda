import { NewCustomerRec } from '../../../model/customer/customerRecords.ts';
import { NullDate } from '../../../runtime/values/dateTime.ts';
import { MainFlow } from '../../MainFlow.ts';
import { VQM_Onboarding_MCW } from '../../VQM_Onboarding_MCW.ts';
import { asLogged } from './AccountFlow.ts';
import { AnswerInvitation, CreateNewUserAndAcceptTerms } from './accountCalls.ts';
import { KxNewAccountFlow } from './KxNewAccountFlow.ts';
import { proposeStore } from './proposeStore.ts';
import { SignUpFlow, type SignUpInputs } from './SignUpFlow.ts';

const { Terms, PersonalData, StoreInfo, SelectStore, HouseHold } = KxNewAccountFlow;

export interface NewAccountInputs extends SignUpInputs {
  PhoneNumber: string;
  ErrorMessage(Message: string): unknown;
}

/** Where the way back leads, and the number that the activity log has for that step. */
const wayBack: { [Step in KxNewAccountFlow]?: [to: KxNewAccountFlow, ActivityStep: number] } = {
  [PersonalData]: [Terms, 5],
  [StoreInfo]: [PersonalData, 6],
  [SelectStore]: [StoreInfo, 7],
  [HouseHold]: [PersonalData, 6],
};

/** Makes a customer of a number that nobody knew. */
export class NewAccountFlow extends SignUpFlow<KxNewAccountFlow, NewAccountInputs> {
  protected readonly StoreStep = StoreInfo;
  #Customer = NewCustomerRec();

  constructor(inputs: NewAccountInputs) {
    super('NewAccountMain', Terms, inputs);
  }

  NewAccount_PesonalDataDataChanged = (CreateCustomer: NewCustomerRec, IsValid: boolean): unknown => {
    this.#Customer = { ...CreateCustomer, PhoneNumber: this.inputs.PhoneNumber };
    this.EnableButton.value = IsValid;
    this.log('NewAccount_PesonalDataDataChanged', 'Personal data changed ', asLogged(CreateCustomer), 6);
    return this.NextOnClick();
  };

  NextOnClick = (): unknown => {
    const Step = this.Step.peek();
    if (Step === Terms && this.EnableButton.peek()) this.Step.value = PersonalData;
    if (Step === PersonalData) return this.#showStore();
    if (Step === StoreInfo) return this.storeIsChosen();
    if (Step === HouseHold) return this.complete();
  };

  async #showStore(): Promise<void> {
    this.StoreId.value ||= await proposeStore();
    this.Step.value = StoreInfo;
  }

  protected async createAccount() {
    const { Locale: DeafultLocale, PinCode } = this.inputs;
    const created = await CreateNewUserAndAcceptTerms({
      Customer: this.#Customer,
      AcceptedLegalDocumentIdList: [...this.AcceptedLegalDocumentIdList.peek()],
      DeafultStoreId: this.StoreId.peek(),
      DeafultLocale,
      PinCode,
    });
    this.ClearCustomerDataLocalVariable();
    return created;
  }

  protected async sendAnswers(CustomerId: number): Promise<void> {
    const { HouseholdMemberId } = this.inputs;
    if (HouseholdMemberId)
      await AnswerInvitation({ HouseholdMemberId, IsAccept: this.HouseholdAnswer, CustomerId });
  }

  protected fail = (Message: string) => this.inputs.ErrorMessage(Message);

  /** The next newcomer on this phone must not find them. */
  ClearCustomerDataLocalVariable(): void {
    const { NewUser_BirthDate, NewUser_Email, NewUser_FirstName, NewUser_LastName } = VQM_Onboarding_MCW;
    NewUser_BirthDate.value = NullDate;
    for (const variable of [NewUser_Email, NewUser_FirstName, NewUser_LastName]) variable.value = '';
    this.log('ClearCustomerDataLocalVariable', 'Clear local variable');
  }

  BackOnClick = async (): Promise<void> => {
    const Step = this.leaveStep();
    if (Step === Terms) {
      await this.inputs.Back(MainFlow.VerifyPhoneNumber);
      return this.recordStepBack(1);
    }
    const [to, ActivityStep] = (Step && wayBack[Step]) ?? [];
    if (!to || !ActivityStep) return;
    this.Step.value = to;
    // The consents are read once more, and decide it anew.
    if (to === Terms) this.EnableButton.value = false;
    await this.recordStepBack(ActivityStep);
  };

  NewAccount_ConfirmationFinish = (): unknown => {
    this.log('NewAccount_ConfirmationFinish', 'FInish proces. Go to login action. ');
    return this.ConfirmationFinish();
  };
}
