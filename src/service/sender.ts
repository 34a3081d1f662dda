import { texts } from '../runtime/values/texts.ts';
import { hasLeft } from '../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showNews } from '../runtime/work/feedback.ts';
import type { Draft } from './drafts.ts';
import { presence } from './presence.ts';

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

/** Sends what a model's screen has to send: never twice, and without calling back whoever has gone on. */
export function sender({ sending }: Draft) {
  const isHere = presence();

  /** Gives whether the message was taken, and the screen still stands. */
  const tell = async (send: () => Promise<boolean>): Promise<boolean> => {
    try {
      const isTaken = await send();
      if (isTaken && !isHere()) showNews(t.sent, FeedbackMessage_Type.Success);
      return isTaken && isHere();
    } catch (failure) {
      if (isHere() || hasLeft(failure)) throw failure;
      showNews(t.notSent, FeedbackMessage_Type.Error);
      return false;
    }
  };
  const sendOnce = async (send: () => Promise<boolean>) => (await sending.run(() => tell(send))) ?? false;
  return { isSending: sending.isRunning, sendOnce };
}
