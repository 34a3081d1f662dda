import { computed, signal } from '@preact/signals-core';
import { OfferAdd, OfferReturn } from '../phoneData/customer/cardNumberCipher.ts';
import { nowAtBackEnd } from '../runtime/calls/backEndClock.ts';
import { signedInUser } from '../runtime/calls/session.ts';
import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { addSeconds, noDateTime } from '../runtime/values/dateTime.ts';
import { boolean, dateTime, type Field, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import { CommunicationException, LostAnswer, UserException } from '../runtime/work/exceptions.ts';
import { inTime } from '../runtime/work/inTime.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { TextBinaryDataLongIntegerLongIntegerRecord, type UploadedFile } from './photos/photoRecords.ts';
import { isEmpty, TicketsRec } from './ticketRecords.ts';

/** The phone stores the card's number only enciphered, in `CardNumber`. */
const withoutCard: Field<TicketsRec> = {
  ...TicketsRec,
  toJson: (ticket) => TicketsRec.toJson({ ...ticket, KXcardNumber: '' }),
};

/** One attempt to send a draft. Until an answer comes, it may have arrived or not. */
const AttemptRec = record('AttemptRec', {
  /** The ids of what customer service had received before. */
  Known: list(longInteger()),
  /** Whatever was received until then is something else, where `Known` could not be asked for. */
  After: dateTime(),
  /** The topic of a complaint; 0 for a reply. */
  ItemsId: longInteger(),
  Content: text(),
  /** What the complaint is about. Older versions have not noted it. */
  Details: text(),
  ImagesIds: list(longInteger()),
  /** How often the draft had been changed by then. */
  Changes: integer(),
});
type AttemptRec = RecordOf<typeof AttemptRec>;

/** In seconds: the phone's clock and that of the back end may differ so much. */
const clockDifference = 300;

/** How many milliseconds another try waits for the one before. */
const patience = 10_000;

/** In milliseconds: a call that has taken so long is given up, though the phone may never hear of its end. */
const longestWay = 60_000;

/** Blanks and line breaks may change on the way. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

const detailsOf = (ticket: TicketsRec) =>
  withoutBlanks(
    [
      ticket.StoreCode,
      ticket.Date,
      ticket.Exactnameoftheproduct,
      ticket.TicketNumber,
      ticket.TransactionNumber,
      ticket.Finenumber,
    ].join('|'),
  );

/** A complaint or reply has no number of the phone's: what is in it tells which one it is. */
const isOf =
  ({ Known, After, ItemsId, Content, Details }: AttemptRec) =>
  (received: TicketsRec) =>
    !Known.includes(received.Id) &&
    received.CreatedDateTime > After &&
    received.ItemsId === ItemsId &&
    withoutBlanks(received.Content) === withoutBlanks(Content) &&
    (!Details || Details === detailsOf(received));

/** A complaint or a reply that has not been sent yet. */
export const DraftRec = record('DraftRec', {
  /** The address of the screen on which it is written. */
  Address: text(),
  /** Only what the customer has entered. */
  Ticket: withoutCard,
  /** The ticket's card number, enciphered. */
  CardNumber: text(),
  /** Where the ticket's store is. */
  StoreText: text(),
  Photos: list(TextBinaryDataLongIntegerLongIntegerRecord),
  /** Some of the photos that were picked last have failed, or are still being uploaded. */
  ArePhotosMissing: boolean(),
  /** The fields that the customer has filled in or emptied: the app suggests nothing for them. */
  Touched: list(text()),
  /** How often it was changed. */
  Changes: integer(),
  Attempts: list(AttemptRec),
});
export type DraftRec = RecordOf<typeof DraftRec>;

export const { Drafts } = clientVariables('VQM_BOK_MCW', {
  /** The latest first. */
  Drafts: ofCustomer(list(DraftRec)),
});

/** A draft whose fields have all been emptied again does not count. */
export const isBegun = ({ Ticket, Photos }: DraftRec) =>
  Photos.length > 0 || (Object.keys(Ticket) as (keyof TicketsRec)[]).some((name) => !isEmpty(Ticket, name));

interface Change {
  Ticket?: Partial<TicketsRec>;
  StoreText?: string;
  Photos?: UploadedFile[];
}

function makeDraft(Address: string) {
  const kept = computed(() => Drafts.value.find((draft) => draft.Address === Address));
  const written = computed(() => kept.value ?? DraftRec({ Address }));
  const others = () => Drafts.peek().filter((draft) => draft !== kept.peek());
  const keep = (columns: Partial<DraftRec>) => {
    Drafts.value = [{ ...written.peek(), ...columns }, ...others()];
  };
  /** Ends when the last attempt has arrived, or never will. */
  let onItsWay: Promise<unknown> = Promise.resolve();

  return {
    /** An empty draft again once it was sent or given up. */
    written,
    sending: new OneAtATime(),
    isUploading: signal(false),

    change({ Ticket: entered = {}, ...columns }: Change) {
      const { Ticket, Touched, Changes } = written.peek();
      keep({
        ...columns,
        Ticket: { ...Ticket, ...entered },
        Changes: Changes + 1,
        Touched: [...new Set([...Touched, ...Object.keys(entered)])],
      });
    },

    notePhotos(ArePhotosMissing: boolean) {
      if (ArePhotosMissing !== written.peek().ArePhotosMissing) keep({ ArePhotosMissing });
    },

    async keepCardNumber() {
      const { KXcardNumber } = written.peek().Ticket;
      const CardNumber = await OfferAdd(KXcardNumber);
      // Meanwhile the customer may have typed another one.
      if (written.peek().Ticket.KXcardNumber === KXcardNumber) keep({ CardNumber });
    },

    /** The ticket is stored without its card number, so it lacks it after a restart. */
    async restoreCardNumber() {
      const { CardNumber, Ticket } = written.peek();
      if (!CardNumber || Ticket.KXcardNumber) return;
      const KXcardNumber = await OfferReturn(CardNumber);
      keep({ Ticket: { ...written.peek().Ticket, KXcardNumber } });
    },

    /**
     * Fails while the last attempt may still arrive. Only afterwards the back end can say whether it has, and until then
     * another one could be the second.
     */
    async awaitArrival(): Promise<void> {
      await inTime(patience, onItsWay).catch((late) => {
        throw new CommunicationException('the last attempt is still on its way', { cause: late });
      });
    },

    /**
     * Sends the draft with `send`, which says whether it was taken, and notes what has been sent. `known` is what customer
     * service had received before, as far as that could be asked for.
     */
    async attempt(
      ticket: TicketsRec,
      known: readonly TicketsRec[] | undefined,
      send: (ImagesIds: number[]) => Promise<boolean>,
    ): Promise<boolean> {
      const { Photos, Attempts, Changes } = written.peek();
      const ImagesIds = Photos.map(({ Id }) => Id);
      const attempt = AttemptRec({
        ...ticket,
        Known: known?.map(({ Id }) => Id),
        After: known ? noDateTime : addSeconds(nowAtBackEnd(), -clockDifference),
        Details: detailsOf(ticket),
        ImagesIds,
        Changes,
      });
      keep({ Attempts: [...Attempts, attempt] });
      const takeBack = () => keep({ Attempts: written.peek().Attempts.filter((other) => other !== attempt) });
      try {
        const isTaken = await send(ImagesIds);
        if (!isTaken) takeBack();
        return isTaken;
      } catch (failure) {
        if (failure instanceof UserException) takeBack();
        if (failure instanceof LostAnswer) onItsWay = inTime(longestWay, failure.end).catch(() => {});
        throw failure;
      }
    },

    /**
     * Returns `true` when customer service has the draft as it is: only the answer to its sending was lost. What was
     * changed since becomes a new message, with the photos that were added since.
     */
    noteReceived(received: readonly TicketsRec[]): boolean {
      const { Photos, Attempts, Changes } = written.peek();
      const arrived = Attempts.findLast((attempt) => received.some(isOf(attempt)));
      if (arrived && arrived.Changes !== Changes)
        keep({ Attempts: [], Photos: Photos.filter(({ Id }) => !arrived.ImagesIds.includes(Id)) });
      return arrived?.Changes === Changes;
    },

    drop() {
      onItsWay = Promise.resolve();
      Drafts.value = others();
    },
  };
}

export type Draft = ReturnType<typeof makeDraft>;
const drafts = new Map<string, Draft>();

/**
 * The draft of the screen with this address. Every visit gets the same object: so a photo whose upload began on an
 * earlier visit appears on this one.
 */
export function draftAt(Address: string): Draft {
  // Another customer who signs in does not wait for the first one's uploads.
  const key = `${signedInUser.peek()} ${Address}`;
  const draft = drafts.get(key) ?? makeDraft(Address);
  drafts.set(key, draft);
  return draft;
}
