import { computed, signal } from '@preact/signals-core';
import { currentErrand, type Errand } from '../taps/errand.ts';
import { isDisplayHeld } from '../taps/whereabouts.ts';

export const FeedbackMessage_Type = { Success: 1, Info: 2, Warning: 3, Error: 4 } as const;
export type FeedbackMessage_Type = (typeof FeedbackMessage_Type)[keyof typeof FeedbackMessage_Type];

export interface FeedbackMessage {
  text: string;
  type: FeedbackMessage_Type;
  /** The tap that it answers. */
  errand?: Errand;
}

const messages = signal<readonly FeedbackMessage[]>([]);

/**
 * The message on show. Those that come meanwhile wait for their turn, and those that answer no tap also for the card
 * at the till: they would lie over its code.
 */
export const feedbackMessage = computed(() =>
  messages.value.find(({ errand }) => errand || !isDisplayHeld()),
);

/** Takes the message on show away. */
export function closeFeedback(): void {
  const shown = feedbackMessage.peek();
  messages.value = messages.peek().filter((message) => message !== shown);
}

/** A new tap makes the answers to earlier ones old: they would stand beside its own, or over another page. */
export function forgetEarlierAnswers(errand: Errand): void {
  messages.value = messages.peek().filter((message) => !message.errand || message.errand === errand);
}

export function showFeedback(text: string, type: FeedbackMessage_Type = FeedbackMessage_Type.Info): void {
  const errand = currentErrand();
  if (errand?.isTap) forgetEarlierAnswers(errand);
  // One trouble often shows itself in several places.
  if (messages.peek().some((message) => message.text === text)) return;
  const message = { text, type };
  // Whoever has tapped waits for the answer to that, and not for what nobody asked about.
  messages.value = errand?.isTap
    ? [{ ...message, errand }, ...messages.peek()]
    : [...messages.peek(), message];
}
