import { computed, createModel, signal } from '@preact/signals-core';
import { sessionIsOpening } from '../../runtime/calls/session.ts';
import { addressOf } from '../../runtime/navigation/screen.ts';
import { Ticket } from '../../screens/service.ts';
import { draftAt } from '../drafts.ts';
import { attachedPhotos } from '../photos/attachedPhotos.ts';
import { noteArrived, sender } from '../sender.ts';
import type { TicketCommentsRec, TicketsRec } from '../ticketRecords.ts';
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

  /** A back end that returns no `SubmissionId` has received the reply if a newer message has the same text. */
  const recognise = (message: TicketCommentsRec): TicketCommentsRec => {
    const { Ticket: reply, Attempts } = draft.written.peek();
    const { SubmissionId, Version, Content } = reply;
    const attempt = Attempts.find((one) => one.Version === Version);
    const isNew = attempt && message.IsClient && message.Id > attempt.AfterMessage;
    const isReply = isNew && !message.SubmissionId && message.Message === Content;
    return isReply ? { ...message, SubmissionId, Version } : message;
  };

  const GetMessages = async () => {
    const { Response } = await DataActionGetMessages({ Ticket_ID });
    messages.value = Response.map(recognise).sort(inTime);
    noteArrived(messages.peek());
  };

  /** The reply is among the messages already: only the answer to its sending was lost. */
  const hasArrived = () => {
    const reply = draft.written.peek().Ticket;
    return messages
      .peek()
      .some(({ SubmissionId, Version }) => SubmissionId === reply.SubmissionId && Version === reply.Version);
  };

  const GetTicket = async () => {
    const { Response } = await DataActionGetTicket({ Ticket_ID });
    // The reply can be written only when the phone can store it.
    await sessionIsOpening();
    await GetMessages();
    ticket.value = Response;
  };

  const sendReply = (CCIG_TicketID: string) => {
    const { ImagesIds } = draft.beginAttempt(Math.max(0, ...messages.peek().map(({ Id }) => Id)));
    const { Content: Message, SubmissionId, Version } = draft.written.peek().Ticket;
    return CreateCustomerTicketMessage({
      Ticket_ID,
      CCIG_TicketID,
      Message,
      ImagesIds,
      SubmissionId,
      Version,
    });
  };

  /** Returns `true` when the reply was sent and the conversation is still open. */
  const SaveMessageOnClick = async (): Promise<boolean> => {
    const CCIG_TicketID = ticket.peek()?.CCIG_ID;
    if (CCIG_TicketID === undefined) return false;
    return sendOnce(async () => {
      if (draft.written.peek().Attempts.length) await GetMessages();
      if (!hasArrived()) await sendReply(CCIG_TicketID);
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
