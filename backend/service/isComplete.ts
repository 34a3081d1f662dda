import type { FormFieldName } from '../../src/service/form/complaint/formRecords.ts';
import { TicketsRec } from '../../src/service/ticketRecords.ts';
import { findTopic } from './topics.ts';

const columnOf = (field: FormFieldName) => (field === 'StoreName' ? 'StoreCode' : field);

/** Whether all mandatory fields of the form's topic are filled in; `false` for a topic without a form. */
export function isComplete(form: TicketsRec): boolean {
  const needed = findTopic(form.ItemsId)?.fields?.filter((field) => field.endsWith('*'));
  const columns = needed?.map((field) => columnOf(field.replace('*', '') as FormFieldName));
  return columns?.every((column) => form[column] !== TicketsRec.fields[column].initial()) ?? false;
}
