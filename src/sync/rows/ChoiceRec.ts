import type { CustomerColumns } from '../../phoneData/customer/changeCustomer.ts';
import { type Field, type Json, text } from '../../runtime/values/fields.ts';
import { isObject } from '../../runtime/values/isObject.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** They never leave the phone, so they are stored as they are. */
const customerColumns: Field<CustomerColumns> = {
  type: 'record',
  initial: () => ({}),
  parse: (json) => (isObject(json) ? json : undefined),
  toJson: (columns) => columns as Json,
};

/** What the shopper has chosen on this phone in one go: a store, a language. */
export const ChoiceRec = record('ChoiceRec', {
  /** Null stands for the value in the customer's row. */
  Columns: customerColumns,
  /** By the back end's clock, with the zone in which the phone was. */
  ChosenOn: text(),
});
export type ChoiceRec = RecordOf<typeof ChoiceRec>;

/** Older versions have noted payments also when the back end had heard of them already. */
const columnsNamed = (name: string) => (name.startsWith('IsBlik') ? {} : { [name]: null });

/** Reads also what older versions have stored: the name of a chosen column. */
export const choiceOfAnyVersion: Field<ChoiceRec> = {
  ...ChoiceRec,
  parse: (json) => ChoiceRec.parse(typeof json === 'string' ? { Columns: columnsNamed(json) } : json),
};
