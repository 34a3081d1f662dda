import { UploadedImages_Ticket } from '../photos/UploadedImages_Ticket.tsx';
import type { TicketCommentsRec } from '../ticketRecords.ts';
import { MessageBubble } from './MessageBubble.tsx';

/** The message that opened the ticket, with the ticket's own photos. */
export const MessageInitial = ({ Message: message }: { Message: TicketCommentsRec }) => (
  <MessageBubble message={message}>
    <UploadedImages_Ticket ticket_Id={message.Ticket_ID} />
  </MessageBubble>
);
