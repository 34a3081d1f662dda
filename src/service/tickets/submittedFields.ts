import { DateToLongText, momentText } from '../../common/longDates.ts';
import type { FormItemsVisibilityRec } from '../form/complaint/formRecords.ts';
import { fieldTexts } from '../form/fields/fieldTexts.ts';
import { caseInputs, customerInputs, type FormInput, switchedOn } from '../form/fields/formInputs.ts';
import { TicketsRec } from '../ticketRecords.ts';

export interface SubmittedField {
  label: string;
  text: string;
}

/** The copy leaves out the text, which the conversation begins with, the choice of contact and the consents. */
const isTyped = ({ kind }: FormInput) => !['area', 'contact', 'consent'].includes(kind);

function textOf({ name, kind }: FormInput, ticket: TicketsRec): string {
  const value = String(ticket[name]);
  if (value === String(TicketsRec.fields[name].initial())) return '';
  if (kind === 'date') return DateToLongText(value);
  return kind === 'dateTime' ? momentText(value) : value;
}

/** Topics have no settings for these: they are shown when they are filled in. */
const others: readonly FormInput[] = [
  { name: 'TransactionNumber', kind: 'text' },
  { name: 'EmailAddress', kind: 'email' },
  { name: 'PhoneNumber', kind: 'phone' },
  { name: 'CustommerApp', kind: 'text' },
];

/** The fields of a sent form as its topic shows them, with what was entered. */
export function submittedFields(ticket: TicketsRec, visibility: FormItemsVisibilityRec): SubmittedField[] {
  const inputs = [
    ...switchedOn([...caseInputs, ...customerInputs].filter(isTyped), visibility),
    ...others.filter((input) => textOf(input, ticket)),
  ];
  return inputs.map((input) => ({ label: fieldTexts[input.name], text: textOf(input, ticket) }));
}
