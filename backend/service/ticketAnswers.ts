/*
 * Answers the calls that list, show and file tickets and add messages to them. Tickets are looked
 * up among those of the session's customer, so another customer's id gives the same result as an
 * unknown one. New forms and messages are checked here before `fileTicket` or `write` changes
 * anything.
 */
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { Customer_SaveTicketForm } from '../../src/service/form/complaint/formCalls.ts';
import { TicketCommentsRec, TicketsRec } from '../../src/service/ticketRecords.ts';
import { GetSubmittedTicket } from '../../src/service/tickets/submittedFormCalls.ts';
import {
  CreateCustomerTicketMessage,
  DataActionGetCompaintList,
  DataActionGetMessages,
  DataActionGetTicket,
} from '../../src/service/tickets/ticketCalls.ts';
import { DataActionGetDataIsUserHasTickets } from '../../src/service/topics/topicCalls.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import { isComplete } from './isComplete.ts';
import { photosOf } from './photos.ts';
import { statusTexts } from './statusTexts.ts';
import type { Ticket } from './Ticket.ts';
import { tell } from './tell.ts';
import { fileTicket, findTicket, ticketsOf, write } from './tickets.ts';
import { findTopic } from './topics.ts';

/**
 * The phone sends this id back with a new message, where it must match the ticket.
 */
const externalId = ({ id }: Ticket) => `CCIG-${id}`;

function shown(ticket: Ticket): TicketsRec {
  const [ItemsName_PL, ItemsName_EN] = findTopic(ticket.form.ItemsId)?.name ?? [];
  const [Status_PL, Status_EN] = statusTexts[ticket.status];
  // The form is spread first, so that the ticket's own id, time and status replace whatever the
  // customer's form had in those fields.
  return TicketsRec({
    ...ticket.form,
    Id: ticket.id,
    CCIG_ID: externalId(ticket),
    CreatedDateTime: ticket.messages[0]?.writtenAt,
    ItemsName_PL,
    ItemsName_EN,
    Status_PL,
    Status_EN,
  });
}

/** An empty record for a ticket that is not there, or not the customer's. */
const found = (ticket: Ticket | undefined) => ({ Response: ticket ? shown(ticket) : TicketsRec() });

answer(DataActionGetDataIsUserHasTickets, (_, session) => ({
  Result: ticketsOf(customerOf(session)).length > 0,
}));

answer(DataActionGetCompaintList, (_, session) => ({ Response: ticketsOf(customerOf(session)).map(shown) }));

answer(DataActionGetTicket, ({ Ticket_ID }, session) => found(findTicket(customerOf(session), Ticket_ID)));

// This call needs its id converted. Text that is no number becomes NaN, which equals no id, so the
// answer is the empty record.
answer(GetSubmittedTicket, ({ Ticket_ID }, session) =>
  found(findTicket(customerOf(session), Number(Ticket_ID))),
);

answer(DataActionGetMessages, ({ Ticket_ID }, session) => {
  const ticket = findTicket(customerOf(session), Ticket_ID);
  if (!ticket) return {};
  const Response = ticket.messages.map(({ id, text, isClient, writtenAt }) =>
    TicketCommentsRec({
      Id: id,
      Ticket_ID,
      CCID_ID: externalId(ticket),
      Message: text,
      IsClient: isClient,
      CreatedDateTime: writtenAt,
    }),
  );
  return { Response };
});

const mostPhotos = 3;
const refusal: Both = ['Tego zgłoszenia nie możemy przyjąć.', 'We cannot accept this submission.'];

answer(Customer_SaveTicketForm, ({ ComplaintForm, ImagesIds }, session) => {
  const customer = customerOf(session);
  // A mandatory field counts as missing while it still has its initial value. The ids are counted
  // as sent, before unknown ones are dropped.
  const isRefused = !isComplete(ComplaintForm) || ImagesIds.length > mostPhotos;
  if (isRefused) return { IsWarning: true, WarningMessage: tell(customer, refusal) };
  // Keeps only the ids of photos that exist and belong to this customer. Others are dropped
  // silently, and the ticket is filed without them.
  const photos = photosOf(customer.id, ImagesIds).map(({ id }) => id);
  fileTicket(customer, ComplaintForm, photos);
  return { IsWarning: false };
});

answer(CreateCustomerTicketMessage, (inputs, session) => {
  const { Ticket_ID, CCIG_TicketID, Message: text, ImagesIds } = inputs;
  const customer = customerOf(session);
  const ticket = findTicket(customer, Ticket_ID);
  // The ticket must be tested first, since `externalId` reads from it. Unlike a refused form,
  // which returns a warning, a refused message ends in an exception.
  if (!ticket || CCIG_TicketID !== externalId(ticket) || ImagesIds.length > mostPhotos)
    throw new UserException('Zivrana.CustomerError', tell(customer, refusal));
  const photos = photosOf(customer.id, ImagesIds).map(({ id }) => id);
  // As a form on a web page would send it.
  write(ticket, { text: text.replace(/\r?\n/g, '\r\n'), photos });
  return {};
});
