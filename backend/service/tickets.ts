/*
 * Keeps all customers' tickets in one remembered list and is where they are filed, read and
 * written to. A reply from customer service can arrive in two ways, when the tickets are read or
 * when the timer in `write` runs out, and whichever comes first adds it.
 */
import { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';
import type { Customer } from '../customers/customers.ts';
import { remembered, save } from '../remembered.ts';
import { exampleTickets } from './exampleTickets.ts';
import { letStaffAnswer, secondsToAnswer } from './staff.ts';
import type { Ticket, Written } from './Ticket.ts';

const tickets = remembered<Ticket[]>('tickets', exampleTickets);

/** The customer's own tickets, the latest first. */
export function ticketsOf({ id }: Customer): Ticket[] {
  // `filter` makes a new array, so the sorting below leaves the stored list alone. The tickets in
  // it are the stored ones, so replies added to them stay.
  const own = tickets.value.filter(({ customerId }) => customerId === id);
  own.forEach(letStaffAnswer);
  return own.sort((one, other) => other.id - one.id);
}

export const findTicket = (customer: Customer, id: number) =>
  ticketsOf(customer).find((ticket) => ticket.id === id);

export function write(ticket: Ticket, written: Written): void {
  // Continues from the last message. The first one of ticket 4105 gets 4105001.
  const id = (ticket.messages.at(-1)?.id ?? ticket.id * 1000) + 1;
  // Must come before the push, since an empty conversation is what marks a new ticket.
  ticket.status = ticket.messages.length ? TicketStatus.InProgress : TicketStatus.New;
  ticket.messages.push({ ...written, id, isClient: true, writtenAt: now() });
  // Customer service answers also when the phone does not ask for the ticket meanwhile.
  setTimeout(() => {
    letStaffAnswer(ticket);
    save();
  }, secondsToAnswer * 1000).unref();
}

export function fileTicket({ id: customerId }: Customer, form: TicketsRec, photos: number[]): void {
  // Looks at the tickets of all customers, so ids are unique across them. With no tickets at all,
  // the first id is 4001.
  const id = Math.max(4000, ...tickets.value.map((ticket) => ticket.id)) + 1;
  const ticket: Ticket = { id, customerId, form, status: TicketStatus.New, messages: [] };
  tickets.value.push(ticket);
  write(ticket, { text: form.Content, photos });
}
