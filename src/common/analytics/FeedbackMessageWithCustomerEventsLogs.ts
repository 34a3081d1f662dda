import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { type FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { SaveEvent } from './SaveEvent.ts';

/** Shows a message, and records that the shopper has seen it. */
export function FeedbackMessageWithCustomerEventsLogs(
  FeedbackMessage_text: string,
  FeedbacMessage_type: FeedbackMessage_Type,
): void {
  showFeedback(FeedbackMessage_text, FeedbacMessage_type);
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.view, Message: FeedbackMessage_text });
}
