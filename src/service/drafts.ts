import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { list, longInteger, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import { TextBinaryDataLongIntegerLongIntegerRecord } from './photos/photoRecords.ts';
import { TicketsRec } from './ticketRecords.ts';

/** What somebody has written and not sent yet. */
export const DraftRec = record('DraftRec', {
  /** Of the screen on which it is written. */
  Address: text(),
  Ticket: TicketsRec,
  /** Where the ticket's store is. */
  StoreText: text(),
  Photos: list(TextBinaryDataLongIntegerLongIntegerRecord),
  /** The last message that was known when a reply was sent. 0 as long as nobody has tried. */
  SentAfter: longInteger(),
});
export type DraftRec = RecordOf<typeof DraftRec>;

/** Whoever begins more than this has forgotten the first. */
const mostDrafts = 5;

export const { Drafts } = clientVariables('VQM_BOK_MCW', {
  /** The latest first. */
  Drafts: ofCustomer(list(DraftRec)),
});

const others = (Address: string) => Drafts.peek().filter((draft) => draft.Address !== Address);

export const findDraft = (Address: string) => Drafts.peek().find((draft) => draft.Address === Address);

/** Keeps it until it is sent or dropped, whatever happens to the screen or to the app. */
export function keepDraft(draft: DraftRec): void {
  Drafts.value = [draft, ...others(draft.Address)].slice(0, mostDrafts);
}

export function dropDraft(Address: string): void {
  Drafts.value = others(Address);
}
