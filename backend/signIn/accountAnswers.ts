import { CustomerRec } from '../../src/model/customer/customerRecords.ts';
import {
  AcceptTerms,
  AcceptTermsOfExistingAccount,
  AnswerInvitation,
  AnswerInvitationOfCardHolder,
  AnswerInvitationOfExistingAccount,
  CreateExistedUserInVuzire,
  CreateNewUserAndAcceptTerms,
  GetHouseholdMemberById,
} from '../../src/onboarding/accounts/flows/signUpCalls.ts';
import { locales } from '../../src/runtime/values/texts.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { holderWithNumber, removeHolder } from '../customers/cardHolders.ts';
import { addCustomer, type Customer, customerWithNumber } from '../customers/customers.ts';
import { answerInvitation, invitationTo } from '../household/memberships.ts';
import { acceptDocuments, areEnough } from '../legal/consents.ts';
import type { Session } from '../sessions.ts';
import { findStore } from '../stores/stores.ts';
import { acceptedNumber, needAcceptedCode } from './logIn.ts';

// These calls come before the login. So the number whose code was accepted says who the customer is, and the id of
// another one is refused.

function need(condition: unknown, otherwise: string): asserts condition {
  if (!condition) throw new UserException('Zivrana.CustomerError', otherwise);
}

function customerBehind(session: Session, CustomerId: number): Customer {
  const customer = customerWithNumber(acceptedNumber(session));
  need(customer && customer.id === CustomerId, 'This is another customer');
  return customer;
}

type Joining = Omit<Parameters<typeof addCustomer>[0], 'locale'> & { locale: string };

function join(session: Session, { locale, ...joining }: Joining): Customer {
  needAcceptedCode(session, joining.phoneNumber);
  need(!customerWithNumber(joining.phoneNumber), 'There is an account with this number');
  need(findStore(joining.storeId)?.isActive, 'There is no such store');
  removeHolder(joining.phoneNumber);
  return addCustomer({ ...joining, locale: locales.find((known) => known === locale) ?? 'pl-PL' });
}

answer(CreateNewUserAndAcceptTerms, (inputs, session) => {
  const { Customer, AcceptedLegalDocumentIdList, DeafultStoreId, DeafultLocale } = inputs;
  need(Customer.FirstName, 'The first name is missing');
  need(areEnough(AcceptedLegalDocumentIdList), 'A document is not accepted, or no longer there');
  const customer = join(session, {
    phoneNumber: Customer.PhoneNumber,
    firstName: Customer.FirstName,
    lastName: Customer.LastName,
    dateOfBirth: Customer.DateOfBirth,
    storeId: DeafultStoreId,
    locale: DeafultLocale,
  });
  acceptDocuments(customer, AcceptedLegalDocumentIdList);
  return { CustomerId: customer.id };
});

answer(CreateExistedUserInVuzire, (inputs, session) => {
  const { PhoneNumber, CustomerExternalId, DeafultStoreId, DeafultLocale } = inputs;
  const holder = holderWithNumber(PhoneNumber);
  need(holder?.externalId === CustomerExternalId, 'This card belongs to another number');
  const customer = join(session, {
    phoneNumber: PhoneNumber,
    firstName: holder.firstName,
    cardNumber: holder.cardNumber,
    storeId: DeafultStoreId,
    locale: DeafultLocale,
  });
  // Until the documents are accepted: a customer who stops here is asked at the next sign-in.
  customer.answersFirst = ['terms'];
  return { CustomerId: customer.id };
});

const noteAnswer = (customer: Customer, question: 'terms' | 'invitation') => {
  customer.answersFirst = customer.answersFirst?.filter((one) => one !== question);
};

for (const call of [AcceptTerms, AcceptTermsOfExistingAccount])
  answer(call, ({ AcceptedLegalDocumentIdList, CustomerId }, session) => {
    const customer = customerBehind(session, CustomerId);
    const { Success, Error: refusal } = acceptDocuments(customer, AcceptedLegalDocumentIdList);
    need(Success, refusal);
    need(!customer.hasNewLegalDocuments, 'A document is not accepted');
    noteAnswer(customer, 'terms');
    return {};
  });

for (const call of [AnswerInvitation, AnswerInvitationOfCardHolder, AnswerInvitationOfExistingAccount])
  answer(call, ({ HouseholdMemberId, IsAccept, CustomerId }, session) => {
    const customer = customerBehind(session, CustomerId);
    const isKnown = answerInvitation(customer.phoneNumber, HouseholdMemberId, IsAccept);
    need(isKnown, 'There is no such invitation');
    noteAnswer(customer, 'invitation');
    return {};
  });

answer(GetHouseholdMemberById, ({ HouseHoldMemberId }, session) => {
  const invitation = invitationTo(acceptedNumber(session));
  need(invitation?.id === HouseHoldMemberId, 'There is no such invitation');
  const host = customerWithNumber(invitation.host);
  // Only the host's first name: the rest is nothing for another customer.
  return { List: host ? [{ Customer: CustomerRec({ FirstName: host.firstName }) }] : [] };
});
