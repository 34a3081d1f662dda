import { texts } from '../runtime/values/texts.ts';
import { hasLeft } from '../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showFeedback, showNews, takeBackNews } from '../runtime/work/feedback.ts';
import { untilGone } from '../runtime/work/untilGone.ts';
import { type Draft, Drafts, draftAt } from './drafts.ts';
import type { TicketsRec } from './ticketRecords.ts';

const t = texts({
  'pl-PL': {
    sent: 'Wiadomość do obsługi klienta została wysłana.',
    notSent: 'Nie udało się wysłać wiadomości do obsługi klienta. Czeka tam, gdzie ją piszesz.',
  },
  'en-001': {
    sent: 'Your message to customer service has been sent.',
    notSent: 'Your message to customer service could not be sent. It is still where you wrote it.',
  },
});

/**
 * Sends a draft for a model, one attempt at a time. A customer who has left the screen is told the outcome in a
 * message. It needs no `change`: the draft stays until the back end lists it among what has arrived (`noteArrived`).
 */
export function sender({ sending, awaitArrival }: Draft) {
  const left = untilGone();

  /** Returns `true` when the back end took the message and its screen is still open. */
  const tell = async (send: () => Promise<boolean>): Promise<boolean> => {
    try {
      await awaitArrival();
      const isTaken = await send();
      if (isTaken) takeBackNews(t.notSent);
      if (isTaken && left.aborted) showNews(t.sent, FeedbackMessage_Type.Success);
      return isTaken && !left.aborted;
    } catch (failure) {
      if (!left.aborted || hasLeft(failure)) throw failure;
      showNews(t.notSent, FeedbackMessage_Type.Error);
      return false;
    }
  };
  const sendOnce = async (send: () => Promise<boolean>) => (await sending.run(() => tell(send))) ?? false;
  return { isSending: sending.isRunning, sendOnce };
}

/** Drops a draft that is among what customer service has received. */
export function noteArrived(draft: Draft, received: readonly TicketsRec[]): void {
  if (draft.sending.isRunning.peek() || !draft.noteReceived(received)) return;
  draft.drop();
  takeBackNews(t.notSent);
  // Replaces the message that said it had failed.
  showFeedback(t.sent, FeedbackMessage_Type.Success);
}

/** The same for every draft. */
export function noteAllArrived(received: readonly TicketsRec[]): void {
  for (const { Address } of Drafts.peek()) noteArrived(draftAt(Address), received);
}
