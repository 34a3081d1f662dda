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

  /** A back end that tells nothing of its sending has the reply in a new message with the same text. */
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

  /** Only the answer to its sending got lost. */
  const hasArrived = () => {
    const reply = draft.written.peek().Ticket;
    return messages
      .peek()
      .some(({ SubmissionId, Version }) => SubmissionId === reply.SubmissionId && Version === reply.Version);
  };

  const GetTicket = async () => {
    const { Response } = await DataActionGetTicket({ Ticket_ID });
    // Nobody should write before the phone can keep it.
    await sessionIsOpening();
    await GetMessages();
    ticket.value = Response;
  };

  const CreateMessage = (CCIG_TicketID: string) => {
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

  /** Gives whether the customer can go on. */
  const SaveMessageOnClick = async (): Promise<boolean> => {
    const CCIG_TicketID = ticket.peek()?.CCIG_ID;
    if (CCIG_TicketID === undefined) return false;
    return sendOnce(async () => {
      if (draft.written.peek().Attempts.length) await GetMessages();
      if (!hasArrived()) await CreateMessage(CCIG_TicketID);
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
