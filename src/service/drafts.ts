import { computed, signal } from '@preact/signals-core';
import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { type Field, list, longInteger, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { TextBinaryDataLongIntegerLongIntegerRecord, type UploadedFile } from './photos/photoRecords.ts';
import { isEmpty, submission, TicketsRec } from './ticketRecords.ts';

/** The card's number lies on the phone only enciphered, and is filled in again from there. */
const withoutCard: Field<TicketsRec> = {
  ...TicketsRec,
  toJson: (ticket) => TicketsRec.toJson({ ...ticket, KXcardNumber: '' }),
};

/** What somebody has written and not sent yet. */
export const DraftRec = record('DraftRec', {
  /** Of the screen on which it is written. */
  Address: text(),
  /** Only what the customer has entered. */
  Ticket: withoutCard,
  /** Where the ticket's store is. */
  StoreText: text(),
  Photos: list(TextBinaryDataLongIntegerLongIntegerRecord),
  /** The last message that was known when a reply was sent. 0 as long as nobody has tried to send it as it is now. */
  SentAfter: longInteger(),
});
export type DraftRec = RecordOf<typeof DraftRec>;

export const { Drafts } = clientVariables('VQM_BOK_MCW', {
  /** The latest first. */
  Drafts: ofCustomer(list(DraftRec)),
});

/** Whoever takes back all that they have entered has written nothing. */
export const isBegun = ({ Ticket, Photos }: DraftRec) =>
  Photos.length > 0 ||
  (Object.keys(Ticket) as (keyof TicketsRec)[]).some(
    (name) => !(name in submission) && !isEmpty(Ticket, name),
  );

/** Forgets what the back end has as it is here: only the answer to its sending got lost. */
export function forgetArrived(sent: readonly TicketsRec[]): void {
  const hasArrived = ({ Ticket: { SubmissionId, Version } }: DraftRec) =>
    // Without a version, nobody knows whether it has changed since.
    Version > 0 && sent.some((ticket) => ticket.SubmissionId === SubmissionId && ticket.Version === Version);
  if (Drafts.peek().some(hasArrived)) Drafts.value = Drafts.peek().filter((draft) => !hasArrived(draft));
}

interface Change {
  Ticket?: Partial<TicketsRec>;
  StoreText?: string;
  Photos?: UploadedFile[];
}

function makeDraft(Address: string) {
  const kept = computed(() => Drafts.value.find((draft) => draft.Address === Address));
  const written = computed(
    () => kept.value ?? DraftRec({ Address, Ticket: TicketsRec({ SubmissionId: crypto.randomUUID() }) }),
  );
  const others = () => Drafts.peek().filter((draft) => draft !== kept.peek());
  const keep = (columns: Partial<DraftRec>) => {
    Drafts.value = [{ ...written.peek(), ...columns }, ...others()];
  };

  return {
    /** Empty again once it has arrived or was given up. */
    written,
    sending: new OneAtATime(),
    isUploading: signal(false),

    change({ Ticket: entered, ...columns }: Change) {
      const { Ticket } = written.peek();
      keep({ ...columns, Ticket: { ...Ticket, ...entered, Version: Ticket.Version + 1 }, SentAfter: 0 });
    },

    /** Notes that it is about to be sent as it is, and after which message. */
    noteSending: (SentAfter: number) => keep({ SentAfter }),

    drop() {
      Drafts.value = others();
    },
  };
}

export type Draft = ReturnType<typeof makeDraft>;
const drafts = new Map<string, Draft>();

/**
 * What is written on the screen with this address. Each visit gets the same one: so what was begun on an earlier
 * one, such as a photo that is still being added, ends where the customer looks now.
 */
export function draftAt(Address: string): Draft {
  const draft = drafts.get(Address) ?? makeDraft(Address);
  drafts.set(Address, draft);
  return draft;
}
