import { computed, createModel, effect, signal } from '@preact/signals-core';
import { sessionIsOpening } from '../../runtime/calls/session.ts';
import { addressOf } from '../../runtime/navigation/screen.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { Ticket } from '../../screens/service.ts';
import { draftAt, isBegun } from '../drafts.ts';
import { attachedPhotos } from '../photos/attachedPhotos.ts';
import { presence } from '../presence.ts';
import { sender } from '../sender.ts';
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
  const isHere = presence();

  // Whoever sees the reply among the messages, and empties the box all the same, writes another one next.
  effect(() => {
    const { SubmissionId } = draft.written.value.Ticket;
    const isKnown = messages.value.some((message) => message.SubmissionId === SubmissionId);
    if (isKnown && !isBegun(draft.written.value)) draft.drop();
  });

  const GetMessages = async () => {
    messages.value = (await DataActionGetMessages({ Ticket_ID })).Response.sort(inTime);
  };

  /** Whether the reply stands among the messages as it is: then only the answer to its sending got lost. */
  const hasArrived = () => {
    const { Ticket: reply, SentAfter } = draft.written.peek();
    const isReply = ({ SubmissionId, Version, IsClient, Id, Message }: TicketCommentsRec) =>
      SubmissionId
        ? SubmissionId === reply.SubmissionId && Version === reply.Version
        : // Of a back end that tells nothing of its sending, a new message with the same text is the reply.
          IsClient && Id > SentAfter && Message === reply.Content;
    return SentAfter > 0 && messages.peek().some(isReply);
  };

  const load = async () => {
    const { Response } = await DataActionGetTicket({ Ticket_ID });
    await GetMessages();
    // Nobody should write before the phone can keep it.
    await sessionIsOpening();
    if (!isSending.peek() && hasArrived()) draft.drop();
    ticket.value = Response;
  };

  const GetTicket = () =>
    load().catch((failure) => {
      if (isHere()) throw failure;
    });

  const CreateMessage = (CCIG_TicketID: string) => {
    draft.noteSending(Math.max(0, ...messages.peek().map(({ Id }) => Id)));
    const { Ticket: reply, Photos } = draft.written.peek();
    const { Content: Message, SubmissionId, Version } = reply;
    const ImagesIds = Photos.map(({ Id }) => Id);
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
    const isSent = await sendOnce(async () => {
      if (draft.written.peek().SentAfter) await GetMessages();
      if (!hasArrived()) await CreateMessage(CCIG_TicketID);
      draft.drop();
      return true;
    });
    // Whatever becomes of the list, the message has arrived.
    if (isSent) await tolerate('GetMessages', GetMessages);
    return isSent;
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
