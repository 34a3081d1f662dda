import { PreferredFormContact, type TicketsRec } from '../../ticketRecords.ts';
import type { FormFieldName, FormItemsVisibilityRec } from '../complaint/formRecords.ts';

export interface FormInput {
  /** The field of the ticket. */
  name: Exclude<FormFieldName, 'StoreName'> | FreeInput;
  kind: 'text' | 'digits' | 'area' | 'date' | 'dateTime' | 'email' | 'phone' | 'contact' | 'consent';
  /** The date or time must not lie in the future. */
  isPast?: boolean;
  isMandatory?: boolean;
  isFixed?: boolean;
}

/** Fields that topics have no settings for. */
type FreeInput = 'TransactionNumber' | 'EmailAddress' | 'PhoneNumber' | 'CustommerApp' | 'KnowsPrivacyPolicy';

/** What a topic may ask about its case, in the usual order. The store has a picker of its own. */
export const caseInputs: readonly FormInput[] = [
  { name: 'TicketNumber', kind: 'text' },
  { name: 'CashRegisterNumber', kind: 'digits' },
  { name: 'Date', kind: 'date', isPast: true },
  { name: 'Whenthestorewasvisited', kind: 'dateTime', isPast: true },
  { name: 'Exactnameoftheproduct', kind: 'text' },
  { name: 'Expirationdate', kind: 'date' },
  { name: 'Batchnumber', kind: 'text' },
  { name: 'Manufacturer_sname', kind: 'text' },
  { name: 'Bracodefromthepackaging', kind: 'digits' },
  { name: 'Dateoforder', kind: 'date', isPast: true },
  { name: 'Finenumber', kind: 'text' },
  { name: 'Carregistrationnumber', kind: 'text' },
  { name: 'Content', kind: 'area' },
];

/** What a topic may ask about the customer. */
export const customerInputs: readonly FormInput[] = [
  { name: 'CustomerName', kind: 'text' },
  { name: 'KXcardNumber', kind: 'digits' },
  { name: 'PreferredFormContactId', kind: 'contact' },
  { name: 'Consenttoecode', kind: 'consent' },
];

/** Those that the topic has switched on, in its order. */
export function switchedOn(inputs: readonly FormInput[], visibility: FormItemsVisibilityRec): FormInput[] {
  const setting = ({ name }: FormInput) => visibility[name as FormFieldName];
  return inputs
    .filter((input) => setting(input).IsVisible)
    .sort((one, other) => setting(one).Order - setting(other).Order)
    .map((input) => ({ ...input, isMandatory: setting(input).IsMandatory }));
}

/** What the form's first step asks for. */
export function firstStep(visibility: FormItemsVisibilityRec, ticket: TicketsRec): FormInput[] {
  const receipt: FormInput = { name: 'TransactionNumber', kind: 'text', isFixed: true };
  return [...(ticket.TransactionNumber ? [receipt] : []), ...switchedOn(caseInputs, visibility)];
}

/** What the second step asks for. The address or number that the customer wants the answer at is mandatory. */
export function secondStep(visibility: FormItemsVisibilityRec, ticket: TicketsRec): FormInput[] {
  const { PreferredFormContactId: way, CustommerApp } = ticket;
  const named = switchedOn(customerInputs, visibility);
  return [
    ...named.filter(({ kind }) => kind !== 'consent'),
    { name: 'EmailAddress', kind: 'email', isMandatory: way === PreferredFormContact.Email },
    { name: 'PhoneNumber', kind: 'phone', isMandatory: way === PreferredFormContact.Phone },
    ...(CustommerApp ? [{ name: 'CustommerApp', kind: 'text', isFixed: true } as const] : []),
    ...named.filter(({ kind }) => kind === 'consent'),
    { name: 'KnowsPrivacyPolicy', kind: 'consent', isMandatory: true },
  ];
}
