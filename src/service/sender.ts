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
 * Sends what a model's screen has to send: never twice, and without calling back whoever has gone on. It needs no
 * `change`: the draft stays, and customer service tells which versions of it have arrived (`noteArrived`).
 */
export function sender({ sending }: Draft) {
  const left = untilGone();

  /** Gives whether the message was taken, and the screen still stands. */
  const tell = async (send: () => Promise<boolean>): Promise<boolean> => {
    try {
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

/**
 * Hears what customer service has. A draft of which it has all is over: only the answer to its sending got lost.
 * What was changed since is something new, so that nobody changes a message that stands there already.
 */
export function noteArrived(arrived: readonly Pick<TicketsRec, 'SubmissionId' | 'Version'>[]): void {
  for (const { Address, Ticket } of Drafts.peek()) {
    const found = arrived.find(({ SubmissionId }) => SubmissionId === Ticket.SubmissionId);
    // Without a version, nobody knows whether it has changed since.
    if (!found?.Version) continue;
    const draft = draftAt(Address);
    if (draft.sending.isRunning.peek()) continue;
    if (found.Version !== Ticket.Version) draft.separateFrom(found.Version);
    else {
      draft.drop();
      takeBackNews(t.notSent);
      // It takes the place of the failure that was told.
      showFeedback(t.sent, FeedbackMessage_Type.Success);
    }
  }
}
