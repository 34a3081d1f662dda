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

/** Only the customer's own, whatever id the phone names. The latest comes first. */
export function ticketsOf({ id }: Customer): Ticket[] {
  const own = tickets.value.filter(({ customerId }) => customerId === id);
  own.forEach(letStaffAnswer);
  return own.sort((one, other) => other.id - one.id);
}

export const findTicket = (customer: Customer, id: number) =>
  ticketsOf(customer).find((ticket) => ticket.id === id);

/** Whether this sending was overtaken by a later one of the same. */
const isOvertaken = ({ Version = 0 }: Sent, known: Sent) => Version < (known.Version ?? 0);

/** What has been answered stays as it was: a change that comes later is something new. */
const isSame = ({ SubmissionId, Version = 0 }: Sent, known: Sent, isAnswered: boolean) =>
  Boolean(SubmissionId) &&
  SubmissionId === known.SubmissionId &&
  (!isAnswered || Version <= (known.Version ?? 0));

/** Adds a message, or changes the one that has come before. */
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
  // The customer service reads it after a while, also when nobody asks meanwhile.
  setTimeout(() => {
    letStaffAnswer(ticket);
    save();
  }, secondsToAnswer * 1000).unref();
}

/** Files a complaint, or changes the one that has come before. */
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
