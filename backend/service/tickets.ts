import { TicketStatus } from '../../src/exchanged/ticketServiceRecords.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';
import type { Customer } from '../customers/customers.ts';
import { remembered, save } from '../remembered.ts';
import { exampleTickets } from './exampleTickets.ts';
import { letStaffAnswer, secondsToAnswer } from './staff.ts';
import type { Ticket } from './Ticket.ts';

const tickets = remembered<Ticket[]>('tickets', exampleTickets);

/** Only the customer's own, whatever id the phone names. The latest comes first. */
export function ticketsOf({ id }: Customer): Ticket[] {
  const own = tickets.value.filter(({ customerId }) => customerId === id);
  own.forEach(letStaffAnswer);
  return own.sort((one, other) => other.id - one.id);
}

export const findTicket = (customer: Customer, id: number) =>
  ticketsOf(customer).find((ticket) => ticket.id === id);

/** The customer service reads it after a while, also when nobody asks meanwhile. */
function write(ticket: Ticket, text: string, photos: number[]): void {
  const id = (ticket.messages.at(-1)?.id ?? ticket.id * 1000) + 1;
  ticket.messages.push({ id, text, isClient: true, writtenAt: now(), photos });
  setTimeout(() => {
    letStaffAnswer(ticket);
    save();
  }, secondsToAnswer * 1000).unref();
}

/** A complaint that comes again, because its answer got lost, is the one that is there. */
export function fileTicket(customer: Customer, form: TicketsRec, photos: number[]): void {
  const { SubmissionId } = form;
  if (SubmissionId && ticketsOf(customer).some((ticket) => ticket.form.SubmissionId === SubmissionId)) return;
  const id = Math.max(4000, ...tickets.value.map((ticket) => ticket.id)) + 1;
  const ticket: Ticket = { id, customerId: customer.id, form, status: TicketStatus.New, messages: [] };
  write(ticket, form.Content, photos);
  tickets.value.push(ticket);
}

export function reply(ticket: Ticket, text: string, photos: number[]): void {
  write(ticket, text, photos);
  ticket.status = TicketStatus.InProgress;
}
