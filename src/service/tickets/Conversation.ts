import { createModel, effect, signal } from '@preact/signals-core';
import { addressOf } from '../../runtime/navigation/screen.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { Ticket } from '../../screens/service.ts';
import { DraftRec, dropDraft, findDraft, keepDraft } from '../drafts.ts';
import { attachedPhotos } from '../photos/attachedPhotos.ts';
import { presence } from '../presence.ts';
import { sender } from '../sender.ts';
import { type TicketCommentsRec, TicketsRec } from '../ticketRecords.ts';
import { CreateCustomerTicketMessage, DataActionGetMessages, DataActionGetTicket } from './ticketCalls.ts';

const inTime = (one: TicketCommentsRec, other: TicketCommentsRec) =>
  one.CreatedDateTime.localeCompare(other.CreatedDateTime) || one.Id - other.Id;

/** A ticket with its messages, and the reply that is being written. */
export const Conversation = createModel((Ticket_ID: number) => {
  const Address = addressOf(Ticket, { Ticket_ID });
  const draft = findDraft(Address);
  /** Undefined until the messages are there too. */
  const ticket = signal<TicketsRec>();
  /** The one that opened the ticket comes first. */
  const messages = signal<readonly TicketCommentsRec[]>([]);
  const MessageContent = signal(draft?.Ticket.Content ?? '');
  const attached = attachedPhotos(draft?.Photos);
  const SentAfter = signal(draft?.SentAfter ?? 0);
  const { isSending, sendOnce } = sender();
  const isHere = presence();

  effect(() => {
    const Photos = [...attached.photos.value];
    const reply = TicketsRec({ Id: Ticket_ID, Content: MessageContent.value });
    if (reply.Content || Photos.length)
      keepDraft(DraftRec({ Address, Ticket: reply, Photos, SentAfter: SentAfter.value }));
    else dropDraft(Address);
  });

  const forgetReply = () => {
    MessageContent.value = '';
    attached.photos.value = [];
  };

  const GetMessages = async () => {
    messages.value = (await DataActionGetMessages({ Ticket_ID })).Response.sort(inTime);
  };

  const isTaken = ({ IsClient, Id, Message }: TicketCommentsRec) =>
    IsClient && Id > SentAfter.peek() && Message === MessageContent.peek();

  const load = async () => {
    const { Response } = await DataActionGetTicket({ Ticket_ID });
    await GetMessages();
    // Only the answer to the last attempt got lost: nobody should send the reply a second time.
    if (SentAfter.peek() && messages.peek().some(isTaken)) forgetReply();
    ticket.value = Response;
  };

  const GetTicket = () =>
    load().catch((failure) => {
      if (isHere()) throw failure;
    });

  /** Gives whether the customer can go on. */
  const SaveMessageOnClick = async (): Promise<boolean> => {
    const CCIG_TicketID = ticket.peek()?.CCIG_ID;
    if (CCIG_TicketID === undefined) return false;
    const isSent = await sendOnce(async () => {
      SentAfter.value = Math.max(0, ...messages.peek().map(({ Id }) => Id));
      const Message = MessageContent.peek();
      const ImagesIds = attached.photos.peek().map(({ Id }) => Id);
      await CreateCustomerTicketMessage({ ImagesIds, Ticket_ID, Message, CCIG_TicketID });
      forgetReply();
      return true;
    });
    // Whatever becomes of the list, the message has arrived.
    if (isSent) await tolerate('GetMessages', GetMessages);
    return isSent;
  };

  return { ticket, messages, MessageContent, attached, isSending, GetTicket, SaveMessageOnClick };
});
