import { ScreenErrorType } from '../../../model/events/ScreenErrorType.ts';
import { MainFlow } from '../../MainFlow.ts';
import { AcceptTerms, AnswerInvitationOfCardHolder, CreateExistedUserInVuzire } from './accountCalls.ts';
import { KxExistAccountFlow } from './KxExistAccountFlow.ts';
import { SignUpFlow, type SignUpInputs } from './SignUpFlow.ts';

const { Terms, ChangeTerms, StoreAssignedAutomaticly, SelectStore, HouseHold } = KxExistAccountFlow;

export interface CardHolderInputs extends SignUpInputs {
  StepInput: KxExistAccountFlow;
  /** The store that the back end knows for the card. */
  StoreId: number;
  CustomerExternalId: string;
  /** The phone number, whatever the name says. */
  PhoneCode: string;
  Error(Message: string, ScreenErrorTypeId: ScreenErrorType | ''): unknown;
}

/** Gives the holder of a card an account for it. */
export class CardHolderFlow extends SignUpFlow<KxExistAccountFlow, CardHolderInputs> {
  protected readonly StoreStep = StoreAssignedAutomaticly;

  constructor(inputs: CardHolderInputs) {
    super('AccountExistMain', inputs.StepInput, inputs);
    this.StoreId.value = inputs.StoreId;
  }

  NextOnClick = (): unknown => {
    const Step = this.Step.peek();
    if ((Step === Terms || Step === ChangeTerms) && this.EnableButton.peek())
      this.Step.value = StoreAssignedAutomaticly;
    if (Step === StoreAssignedAutomaticly) return this.storeIsChosen();
    if (Step === HouseHold) return this.complete();
  };

  protected createAccount() {
    const { Locale, CustomerExternalId, PinCode, PhoneCode } = this.inputs;
    return CreateExistedUserInVuzire({
      DeafultStoreId: this.StoreId.peek(),
      DeafultLocale: Locale,
      CustomerExternalId,
      PinCode,
      PhoneNumber: PhoneCode,
    });
  }

  protected async sendAnswers(CustomerId: number): Promise<void> {
    const { HouseholdMemberId } = this.inputs;
    const AcceptedLegalDocumentIdList = [...this.AcceptedLegalDocumentIdList.peek()];
    await AcceptTerms({ AcceptedLegalDocumentIdList, CustomerId });
    if (HouseholdMemberId)
      await AnswerInvitationOfCardHolder({ HouseholdMemberId, IsAccept: this.HouseholdAnswer, CustomerId });
  }

  protected fail = (Message: string) => this.inputs.Error(Message, ScreenErrorType.PlatformCloud);

  AccountExist_ConfirmationIsValid = (IsValid: boolean): void => {
    this.EnableButton.value = IsValid;
    this.log('AccountExist_ConfirmationIsValid', 'AccountExist_ConfirmationIsValid');
  };

  BackOnClick = async (): Promise<void> => {
    const Step = this.leaveStep();
    if (Step === SelectStore || Step === HouseHold) {
      await this.recordStepBack(7);
      this.Step.value = StoreAssignedAutomaticly;
    } else if (Step === Terms || Step === ChangeTerms || Step === StoreAssignedAutomaticly) {
      await this.recordStepBack(3);
      await this.inputs.Back(MainFlow.VerifyPhoneNumber);
      // Whoever comes back sees the consents once more, as they were given.
      this.Step.value = this.inputs.StepInput;
    }
  };
}
