import { Language } from '../../model/configuration/Language.ts';
import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FieldRule } from '../form/fields/FieldRule.ts';
import { findStoreEntry } from '../form/fields/storeEntries.ts';
import type { ItemsRec } from '../topics/topicRecords.ts';
import { type SubmittedField, submittedFields } from './submittedFields.ts';
import { GetSubmittedFields, GetSubmittedParentItem, GetSubmittedTicket } from './submittedFormCalls.ts';

const t = texts({
  'pl-PL': { reason: 'Powód kontaktu', report: 'Rodzaj zgłoszenia', store: 'Sklep' },
  'en-001': { reason: 'Reason for contact', report: 'Type of report', store: 'Store' },
});

export interface SentForm {
  /** The ticket's topic. */
  ItemId: number;
  Ticket_ID: string;
}

/**
 * The topics above the form's own, the widest first. The ticket has their names only in the language of its sending.
 */
async function topicsAbove(form: SentForm, levels = 4): Promise<ItemsRec[]> {
  if (!levels) return [];
  const { Response: parent } = await GetSubmittedParentItem(form);
  // A back end that looks only at `Ticket_ID` answers with the same topic again and again.
  if (!parent.Id || parent.Id === form.ItemId) return [];
  return [...(await topicsAbove({ ...form, ItemId: parent.Id }, levels - 1)), parent];
}

/** The filled-in fields of a sent form, in the language of the app. */
export async function readSubmittedForm(form: SentForm): Promise<SubmittedField[]> {
  const isPolish = Zivrana.LanguageId.value === Language.PL;
  LocalMapsStore2.follow();
  const [{ Response: ticket }, { Response: settings }, topics] = await Promise.all([
    GetSubmittedTicket(form),
    GetSubmittedFields(form),
    topicsAbove(form),
  ]);
  const [reason = '', report = ''] = topics.map(({ Name_PL, Name_EN }) => (isPolish ? Name_PL : Name_EN));
  const visibility = FieldRule(settings);
  const store = visibility.StoreName.IsVisible ? await findStoreEntry(ticket.StoreCode) : undefined;
  const about = [
    { label: t.reason, text: reason },
    { label: t.report, text: report },
    { label: t.store, text: store?.Text ?? '' },
  ];
  return [...about.filter(({ text }) => text), ...submittedFields(ticket, visibility)];
}
