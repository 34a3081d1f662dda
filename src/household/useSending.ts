import { texts } from '../runtime/values/texts.ts';
import { hasLeft, UserException } from '../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showFeedback } from '../runtime/work/feedback.ts';
import { useOneAtATime } from '../runtime/work/useOneAtATime.ts';

const t = texts({
  'pl-PL': { failed: 'Nie udało się. Sprawdź połączenie i spróbuj ponownie.' },
  'en-001': { failed: 'That did not work. Check your connection and try again.' },
});

/** Sends what a tap asks for, one at a time. A failure is told at once and leaves everything as it was. */
export function useSending() {
  const { isBusy, run } = useOneAtATime();
  /** Gives whether the back end has done it. */
  const send = async (call: () => Promise<unknown>): Promise<boolean> => {
    let isDone = false;
    await run(async () => {
      try {
        await call();
        isDone = true;
      } catch (failure) {
        if (hasLeft(failure)) throw failure;
        const refusal = failure instanceof UserException && failure.message;
        showFeedback(refusal || t.failed, FeedbackMessage_Type.Error);
      }
    });
    return isDone;
  };
  return { isSending: isBusy, send };
}
