import { CustomerRec, NewCustomerRec } from '../../../model/customer/customerRecords.ts';
import { wrapper } from '../../../model/wrapper.ts';
import { serverCall } from '../../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, phoneNumber, required, text } from '../../../runtime/values/fields.ts';

const newAccount = 'VQM_Onboarding_MCW/NewUserFlow/NewAccountMain';
const cardHolder = 'VQM_Onboarding_MCW/UserExistFlow/AccountExistMain';
const existingAccount = 'VQM_Onboarding_MCW/AccountExistFlow/AccountExist';

/** An answer without the customer's id counts as a failed call. */
const created = { CustomerId: required(longInteger()) };

/** Creates an account for a phone number that the back end does not know. */
export const CreateNewUserAndAcceptTerms = serverCall(`${newAccount}/ActionCreateNewUserAndAcceptTerms`, {
  inputs: {
    Customer: NewCustomerRec,
    AcceptedLegalDocumentIdList: list(longInteger()),
    DeafultStoreId: longInteger(),
    DeafultLocale: text(),
    PinCode: text(),
  },
  outputs: created,
});

/** Creates an account for a card that the customer has already. */
export const CreateExistedUserInVuzire = serverCall(`${cardHolder}/ActionCreateExistedUserInVuzire`, {
  inputs: {
    DeafultStoreId: longInteger(),
    DeafultLocale: text(),
    CustomerExternalId: text(),
    PinCode: text(),
    PhoneNumber: phoneNumber(),
  },
  outputs: created,
});

const acceptTerms = (block: string) =>
  serverCall(`${block}/ActionAcceptTerms`, {
    inputs: { AcceptedLegalDocumentIdList: list(longInteger()), CustomerId: longInteger() },
  });

export const AcceptTerms = acceptTerms(cardHolder);
export const AcceptTermsOfExistingAccount = acceptTerms(existingAccount);

const answerInvitation = (block: string) =>
  serverCall(`${block}/ActionHousehold_OnboardingMemberDecision`, {
    inputs: { HouseholdMemberId: longInteger(), IsAccept: boolean(), CustomerId: longInteger() },
  });

export const AnswerInvitation = answerInvitation(newAccount);
export const AnswerInvitationOfCardHolder = answerInvitation(cardHolder);
export const AnswerInvitationOfExistingAccount = answerInvitation(existingAccount);

/** Tells who has sent the invitation to a household. */
export const GetHouseholdMemberById = serverCall(
  'VQM_Onboarding_MCW/HouseHold/HouseHold_Accept/ScreenDataSetGetHouseholdMemberById',
  {
    variables: { HouseHoldMemberId: longInteger() },
    outputs: { List: list(wrapper('Customer', CustomerRec)) },
    max: 1,
  },
);
