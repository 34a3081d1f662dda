/*
 * Answers the calls about legal documents: it finds out who asks, takes the documents from the
 * example list and turns each into a row that says whether this customer has accepted it. Storing
 * a consent is left to consents.ts.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import {
  AcceptNewLegalDocuments,
  GetAcceptedLegals,
  GetLegals,
  GetLegalsByCategoryId,
} from '../../src/onboarding/legal/legalCalls.ts';
import { answer } from '../answer.ts';
import { customerOf, customerWithNumber, findCustomer } from '../customers/customers.ts';
import { acceptedNumber } from '../signIn/logIn.ts';
import { acceptDocuments, accountDocuments, isAccepted } from './consents.ts';
import { documentRow } from './documentRow.ts';
import { legalDocuments } from './legalDocuments.ts';

// Called before the login too: then the phone number says who the customer is, not the id that the phone sends.
answer(GetLegals, ({ IsNeedToApprove, IsForceToApprove, IsNewCustomer, LanguageId }, session) => {
  const known = findCustomer(session.userId) ?? customerWithNumber(acceptedNumber(session));
  // A new customer gets every document as not accepted, even if the number is already known.
  const customer = IsNewCustomer ? undefined : known;
  // Either flag leaves out what is already accepted. Hidden documents stay in, marked as hidden,
  // unlike in GetAcceptedLegals.
  const isOnlyUnanswered = IsNeedToApprove || IsForceToApprove;
  return {
    Result: accountDocuments
      .filter((document) => !(isOnlyUnanswered && isAccepted(document, customer)))
      .map((document) => documentRow(document, LanguageId, isAccepted(document, customer))),
  };
});

answer(GetAcceptedLegals, (_, session) => {
  const customer = customerOf(session);
  return {
    Result: accountDocuments
      .filter(({ isHidden }) => !isHidden)
      .map((document) => documentRow(document, languageOf(customer.locale), isAccepted(document, customer))),
  };
});

// An unknown document gives an ordinary answer with Success false, not an exception.
answer(AcceptNewLegalDocuments, ({ AcceptedLegalList }, session) =>
  acceptDocuments(customerOf(session), AcceptedLegalList),
);

answer(GetLegalsByCategoryId, ({ LegalCategoryId }, session) => {
  const { locale } = customerOf(session);
  const found = legalDocuments.find(({ category }) => category === LegalCategoryId);
  // Consents to documents with a category are not kept here, so the row is never marked as
  // approved.
  return found ? { Result: documentRow(found, languageOf(locale), false) } : {};
});
