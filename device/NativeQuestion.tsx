/*
 * Puts the app's yes-or-no questions in a dialog outside the app's frame. Asking stores the
 * question in a signal, which makes the component show it. A button settles the promise, and the
 * question is then removed.
 */
import { signal } from '@preact/signals';
import type { Confirmation, Question } from '../src/platform/display/confirmation.ts';

/**
 * Undefined while nothing is asked. It has room for one question at a time.
 */
const asked = signal<Question & { answer(isYes: boolean): void }>();

/** The phone's own dialog, which lies over the app. */
export const confirmation: Confirmation = {
  ask: async (question) => {
    const { promise, resolve } = Promise.withResolvers<boolean>();
    // The promise's own resolve becomes the answer, so pressing a button lets the waiting call go
    // on.
    asked.value = { ...question, answer: resolve };
    const isYes = await promise;
    asked.value = undefined;
    return isYes;
  },
};

export function NativeQuestion() {
  if (!asked.value) return null;
  const { title, message, no, yes, answer } = asked.value;
  return (
    <dialog class="native-question" open>
      <h2>{title}</h2>
      <p>{message}</p>
      <button type="button" onClick={() => answer(false)}>
        {no}
      </button>
      <button type="button" onClick={() => answer(true)}>
        {yes}
      </button>
    </dialog>
  );
}
