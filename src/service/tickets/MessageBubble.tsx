/*
 * Draws one message with its author, text, photos and time. Both the opening message and the later
 * ones are wrapped in it and differ only in the photos they pass as children.
 */
import type { ComponentChildren } from 'preact';
import { momentText } from '../../common/longDates.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { TicketCommentsRec } from '../ticketRecords.ts';
import './conversation.css';

const t = texts({
  'pl-PL': { activity: 'Ostatnia aktywność: ', own: 'Ty', service: 'Obsługa klienta' },
  'en-001': { activity: 'Last activity', own: 'You', service: 'Customer service' },
});

interface MessageBubbleProps {
  /**
   * When `IsClient` is false, `data-own` is left out altogether, since Preact would write a false
   * data attribute as text. An empty text gets no paragraph.
   */
  message: TicketCommentsRec;
  /** Its photos. */
  children: ComponentChildren;
}

/** The customer's own messages stand on the right, as in every chat. */
export const MessageBubble = ({ message, children }: MessageBubbleProps) => (
  <article class="message" data-own={message.IsClient || undefined}>
    <b class="message-author">{message.IsClient ? t.own : t.service}</b>
    {message.Message && <p>{message.Message}</p>}
    {children}
    <small class="message-time">
      <span>{t.activity}</span>
      <time dateTime={message.CreatedDateTime}>{momentText(message.CreatedDateTime)}</time>
    </small>
  </article>
);
