import { computed, signal } from '@preact/signals-core';
import { OfferAdd, OfferReturn } from '../phoneData/customer/cardNumberCipher.ts';
import { signedInUser } from '../runtime/calls/session.ts';
import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { boolean, type Field, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { TextBinaryDataLongIntegerLongIntegerRecord, type UploadedFile } from './photos/photoRecords.ts';
import { isEmpty, submission, TicketsRec } from './ticketRecords.ts';

/** The card's number lies on the phone only enciphered. */
const withoutCard: Field<TicketsRec> = {
  ...TicketsRec,
  toJson: (ticket) => TicketsRec.toJson({ ...ticket, KXcardNumber: '' }),
};

/** Something that was sent. As long as its answer is not there, it may have arrived or not. */
const AttemptRec = record('AttemptRec', {
  Version: integer(),
  ImagesIds: list(longInteger()),
  /** The last message that was known then. */
  AfterMessage: longInteger(),
});

/** What somebody has written and not sent yet. */
export const DraftRec = record('DraftRec', {
  /** Of the screen on which it is written. */
  Address: text(),
  /** Only what the customer has entered. */
  Ticket: withoutCard,
  /** The ticket's card number, enciphered. */
  CardNumber: text(),
  /** Where the ticket's store is. */
  StoreText: text(),
  Photos: list(TextBinaryDataLongIntegerLongIntegerRecord),
  /** The photos that were picked last have not all been added, or not yet. */
  ArePhotosMissing: boolean(),
  /** The fields that the customer has filled in or emptied: nothing else fills them in again. */
  Touched: list(text()),
  Attempts: list(AttemptRec),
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

    change({ Ticket: entered = {}, ...columns }: Change) {
      const { Ticket, Touched } = written.peek();
      keep({
        ...columns,
        Ticket: { ...Ticket, ...entered, Version: Ticket.Version + 1 },
        Touched: [...new Set([...Touched, ...Object.keys(entered)])],
      });
    },

    notePhotos(ArePhotosMissing: boolean) {
      if (ArePhotosMissing !== written.peek().ArePhotosMissing) keep({ ArePhotosMissing });
    },

    async keepCardNumber() {
      const { KXcardNumber } = written.peek().Ticket;
      const CardNumber = await OfferAdd(KXcardNumber);
      // Somebody may have typed on.
      if (written.peek().Ticket.KXcardNumber === KXcardNumber) keep({ CardNumber });
    },

    /** After a restart, the ticket is without it. */
    async restoreCardNumber() {
      const { CardNumber, Ticket } = written.peek();
      if (!CardNumber || Ticket.KXcardNumber) return;
      const KXcardNumber = await OfferReturn(CardNumber);
      keep({ Ticket: { ...written.peek().Ticket, KXcardNumber } });
    },

    /** Notes that it is about to be sent as it is. */
    beginAttempt(AfterMessage = 0) {
      const { Ticket, Photos, Attempts } = written.peek();
      const ImagesIds = Photos.map(({ Id }) => Id);
      const attempt = AttemptRec({ Version: Ticket.Version, ImagesIds, AfterMessage });
      keep({ Attempts: [...Attempts, attempt] });
      return attempt;
    },

    /** Customer service has this version. What is written here now is something new, with its own photos. */
    separateFrom(arrivedVersion: number) {
      const { Ticket, Photos, Attempts } = written.peek();
      const arrived = Attempts.find(({ Version }) => Version === arrivedVersion)?.ImagesIds ?? [];
      keep({
        Ticket: { ...Ticket, SubmissionId: crypto.randomUUID() },
        Photos: Photos.filter(({ Id }) => !arrived.includes(Id)),
      });
    },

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
  // The next customer does not wait for the photos of the one before.
  const key = `${signedInUser.peek()} ${Address}`;
  const draft = drafts.get(key) ?? makeDraft(Address);
  drafts.set(key, draft);
  return draft;
}
