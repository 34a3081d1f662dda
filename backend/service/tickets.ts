import { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';
import type { Customer } from '../customers/customers.ts';
import { remembered, save } from '../remembered.ts';
import { exampleTickets } from './exampleTickets.ts';
import { letStaffAnswer, secondsToAnswer } from './staff.ts';
import type { Ticket, Written } from './Ticket.ts';

type Sent = Pick<Written, 'SubmissionId' | 'Version'>;

const tickets = remembered<Ticket[]>('tickets', exampleTickets);

/** The customer's own tickets, the latest first. */
export function ticketsOf({ id }: Customer): Ticket[] {
  const own = tickets.value.filter(({ customerId }) => customerId === id);
  own.forEach(letStaffAnswer);
  return own.sort((one, other) => other.id - one.id);
}

export const findTicket = (customer: Customer, id: number) =>
  ticketsOf(customer).find((ticket) => ticket.id === id);

/** Whether a later version has arrived before this one. */
const isOvertaken = ({ Version = 0 }: Sent, known: Sent) => Version < (known.Version ?? 0);

/** Whether both are one submission. Once it was answered, a later version counts as a new one. */
const isSame = ({ SubmissionId, Version = 0 }: Sent, known: Sent, isAnswered: boolean) =>
  Boolean(SubmissionId) &&
  SubmissionId === known.SubmissionId &&
  (!isAnswered || Version <= (known.Version ?? 0));

/** Adds a message, or replaces the earlier version of it. */
export function write(ticket: Ticket, written: Written): void {
  const known = ticket.messages.find((message) =>
    isSame(written, message, message !== ticket.messages.at(-1)),
  );
  if (known) {
    if (!isOvertaken(written, known)) Object.assign(known, written);
    return;
  }
  const id = (ticket.messages.at(-1)?.id ?? ticket.id * 1000) + 1;
  ticket.status = ticket.messages.length ? TicketStatus.InProgress : TicketStatus.New;
  ticket.messages.push({ ...written, id, isClient: true, writtenAt: now() });
  // Customer service answers also when the phone does not ask for the ticket meanwhile.
  setTimeout(() => {
    letStaffAnswer(ticket);
    save();
  }, secondsToAnswer * 1000).unref();
}

/** Files a complaint, or replaces the earlier version of it. */
export function fileTicket(customer: Customer, form: TicketsRec, photos: number[]): void {
  const { SubmissionId, Version, Content: text } = form;
  const known = ticketsOf(customer).find(({ form: sent, messages }) =>
    isSame(form, sent, messages.length > 1),
  );
  const ticket = known ?? openTicket(customer, form);
  if (!isOvertaken(form, ticket.form)) ticket.form = form;
  write(ticket, { text, photos, SubmissionId, Version });
}

function openTicket({ id: customerId }: Customer, form: TicketsRec): Ticket {
  const id = Math.max(4000, ...tickets.value.map((ticket) => ticket.id)) + 1;
  const ticket: Ticket = { id, customerId, form, status: TicketStatus.New, messages: [] };
  tickets.value.push(ticket);
  return ticket;
}
