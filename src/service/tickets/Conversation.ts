import { computed, createModel, signal } from '@preact/signals-core';
import { sessionIsOpening } from '../../runtime/calls/session.ts';
import { addressOf } from '../../runtime/navigation/screen.ts';
import { Ticket } from '../../screens/service.ts';
import { draftAt } from '../drafts.ts';
import { attachedPhotos } from '../photos/attachedPhotos.ts';
import { noteArrived, sender } from '../sender.ts';
import { type TicketCommentsRec, TicketsRec } from '../ticketRecords.ts';
import { CreateCustomerTicketMessage, DataActionGetMessages, DataActionGetTicket } from './ticketCalls.ts';

const inTime = (one: TicketCommentsRec, other: TicketCommentsRec) =>
  one.CreatedDateTime.localeCompare(other.CreatedDateTime) || one.Id - other.Id;

/** A ticket with its messages, and the reply that is being written. */
export const Conversation = createModel((Ticket_ID: number) => {
  const draft = draftAt(addressOf(Ticket, { Ticket_ID }));
  /** Undefined until the messages are there too. */
  const ticket = signal<TicketsRec>();
  /** The one that opened the ticket comes first. */
  const messages = signal<readonly TicketCommentsRec[]>([]);
  const MessageContent = computed(() => draft.written.value.Ticket.Content);
  const attached = attachedPhotos(draft);
  const { isSending, sendOnce } = sender(draft);

  const GetMessages = async () => {
    const { Response } = await DataActionGetMessages({ Ticket_ID });
    messages.value = Response.sort(inTime);
  };
  /** The customer's own messages, of which the reply may be one: the answer to its sending may have got lost. */
  const received = () =>
    messages
      .peek()
      .filter(({ IsClient }) => IsClient)
      .map(({ Id, Message: Content, CreatedDateTime }) => TicketsRec({ Id, Content, CreatedDateTime }));

  const GetTicket = async () => {
    const { Response } = await DataActionGetTicket({ Ticket_ID });
    // The reply can be written only when the phone can store it.
    await sessionIsOpening();
    await GetMessages();
    noteArrived(draft, received());
    ticket.value = Response;
  };

  const sendReply = (CCIG_TicketID: string) => {
    const reply = draft.written.peek().Ticket;
    return draft.attempt(reply, received(), async (ImagesIds) => {
      await CreateCustomerTicketMessage({ Ticket_ID, CCIG_TicketID, Message: reply.Content, ImagesIds });
      return true;
    });
  };

  /** Returns `true` when the reply was sent and the conversation is still open. */
  const SaveMessageOnClick = async (): Promise<boolean> => {
    const CCIG_TicketID = ticket.peek()?.CCIG_ID;
    if (CCIG_TicketID === undefined) return false;
    return sendOnce(async () => {
      if (draft.written.peek().Attempts.length) await GetMessages();
      if (!draft.noteReceived(received())) await sendReply(CCIG_TicketID);
      draft.drop();
      return true;
    });
  };

  return {
    ticket,
    messages,
    MessageContent,
    write: (Content: string) => draft.change({ Ticket: { Content } }),
    attached,
    isSending,
    GetTicket,
    SaveMessageOnClick,
  };
});
