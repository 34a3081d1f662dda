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
  version: 'Jf6vTq1Lz8sHc3wYk9RbNg',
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
  version: 'Uw2mXe7Dp4oKi9aGs5VhQA',
  inputs: {
    DeafultStoreId: longInteger(),
    DeafultLocale: text(),
    CustomerExternalId: text(),
    PinCode: text(),
    PhoneNumber: phoneNumber(),
  },
  outputs: created,
});

const acceptTerms = (block: string, version: string) =>
  serverCall(`${block}/ActionAcceptTerms`, {
    version,
    inputs: { AcceptedLegalDocumentIdList: list(longInteger()), CustomerId: longInteger() },
  });

export const AcceptTerms = acceptTerms(cardHolder, 'Cn8rBy3Ft6uZl1jMd0ExPw');
export const AcceptTermsOfExistingAccount = acceptTerms(existingAccount, 'Hg5kSo2Wq9vIa7nTc4XzLQ');

const answerInvitation = (block: string, version: string) =>
  serverCall(`${block}/ActionHousehold_OnboardingMemberDecision`, {
    version,
    inputs: { HouseholdMemberId: longInteger(), IsAccept: boolean(), CustomerId: longInteger() },
  });

export const AnswerInvitation = answerInvitation(newAccount, 'Ry1pEb6Jm3xUf8gOk2CsDw');
export const AnswerInvitationOfCardHolder = answerInvitation(cardHolder, 'Lt9iNv4Qh7zAw0dSr5BjGg');
export const AnswerInvitationOfExistingAccount = answerInvitation(existingAccount, 'Px3uKc8Yl6eMo1fVi7HtWA');

/** Tells who has sent the invitation to a household. */
export const GetHouseholdMemberById = serverCall(
  'VQM_Onboarding_MCW/HouseHold/HouseHold_Accept/ScreenDataSetGetHouseholdMemberById',
  {
    version: 'Zb7sGd2Xn5qRj9yTe4LwFQ',
    variables: { HouseHoldMemberId: longInteger() },
    outputs: { List: list(wrapper('Customer', CustomerRec)) },
    max: 1,
  },
);
