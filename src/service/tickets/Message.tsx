import { UploadedImages_CommentId } from '../photos/UploadedImages_CommentId.tsx';
import type { TicketCommentsRec } from '../ticketRecords.ts';
import { MessageBubble } from './MessageBubble.tsx';

/** Any message after the first one. */
export const Message = ({ Message: message }: { Message: TicketCommentsRec }) => (
  <MessageBubble message={message}>
    <UploadedImages_CommentId TicketCommentsId={message.Id} IsClient={message.IsClient} />
  </MessageBubble>
);
