/*
 * Keeps which account documents each customer has accepted, as lists of ids by customer id.
 * Example customers start with a list derived from the documents; a customer flagged as having new
 * ones starts without 12 and 15. Both accepting and withdrawing go through keep, which stores the
 * list and brings the customer's flag up to date. Refusals are returned as answers with a text,
 * not thrown.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import { type Customer, customers } from '../customers/customers.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { remembered } from '../remembered.ts';
import { type ExampleDocument, legalDocuments } from './legalDocuments.ts';

/** The documents that an account begins with. */
export const accountDocuments = legalDocuments.filter(({ category }) => category === undefined);

/** The example customers have accepted the older documents. Some have not answered the latest ones. */
const firstConsents = ({ hasNewLegalDocuments }: Customer) =>
  accountDocuments.filter(({ isNew }) => !(isNew && hasNewLegalDocuments)).map(({ id }) => id);

/** What each customer has accepted, by the customer's id. */
const consents = remembered<Record<number, number[]>>('consents', () =>
  Object.fromEntries(customers.value.map((customer) => [customer.id, firstConsents(customer)])),
);

/**
 * Customers added later have no entry until their first consent, so they count as having accepted
 * nothing.
 */
const consentsOf = ({ id }: Customer) => consents.value[id] ?? [];

export const isAccepted = ({ id }: ExampleDocument, customer: Customer | undefined) =>
  customer !== undefined && consentsOf(customer).includes(id);

/**
 * The list must be stored first, because isAccepted reads it for the flag. Only mandatory, visible
 * documents raise the flag: once 11 and 12 are accepted it is false, even with the optional 15
 * left open.
 */
function keep(customer: Customer, accepted: number[]): void {
  consents.value[customer.id] = accepted;
  customer.hasNewLegalDocuments = accountDocuments.some(
    (document) => document.isMandatory && !document.isHidden && !isAccepted(document, customer),
  );
}

/** The answer to calls that give a consent or take one back. */
interface ConsentAnswer {
  Success: boolean;
  Error: string;
}

const agreed: ConsentAnswer = { Success: true, Error: '' };
const refused = ({ locale }: Customer, reason: Both): ConsentAnswer => ({
  Success: false,
  Error: inLanguage(languageOf(locale), reason),
});

/**
 * An empty list passes. Documents with a category, such as 21, are not among these and count as
 * unknown.
 */
const areKnown = (ids: readonly number[]) =>
  ids.every((id) => accountDocuments.some((document) => document.id === id));

/** Whether these documents are enough for an account. */
export const areEnough = (ids: readonly number[]) =>
  areKnown(ids) &&
  accountDocuments.every(({ id, isMandatory, isHidden }) => !isMandatory || isHidden || ids.includes(id));

export function acceptDocuments(customer: Customer, ids: readonly number[]): ConsentAnswer {
  // One unknown id refuses the whole list, and nothing of it is stored.
  if (!areKnown(ids))
    return refused(customer, ['Tego dokumentu już nie ma.', 'This document is no longer available.']);
  // Adds to the earlier consents, and the set drops repeated ids.
  keep(customer, [...new Set([...consentsOf(customer), ...ids])]);
  return agreed;
}

export function withdrawConsent(customer: Customer, id: number): ConsentAnswer {
  if (accountDocuments.find((document) => document.id === id)?.isMandatory)
    return refused(customer, [
      'Karta wymaga tej zgody. Kartę możesz anulować w zarządzaniu kontem.',
      'Your card needs this consent. You can cancel your card under Account management.',
    ]);
  // Withdrawing something that was never accepted changes nothing and still succeeds.
  keep(
    customer,
    consentsOf(customer).filter((accepted) => accepted !== id),
  );
  return agreed;
}
