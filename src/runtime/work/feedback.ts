import { signal } from '@preact/signals-core';

export const FeedbackMessage_Type = { Success: 1, Info: 2, Warning: 3, Error: 4 } as const;
export type FeedbackMessage_Type = (typeof FeedbackMessage_Type)[keyof typeof FeedbackMessage_Type];

export interface FeedbackMessage {
  text: string;
  type: FeedbackMessage_Type;
}

/** The message on show. A new one takes the place of the one before. */
export const feedbackMessage = signal<FeedbackMessage>();

export function showFeedback(text: string, type: FeedbackMessage_Type = FeedbackMessage_Type.Info): void {
  feedbackMessage.value = { text, type };
}
