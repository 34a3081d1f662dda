/*
 * Plays the part of customer service: once a customer's message is old enough, it adds a prepared
 * reply to the ticket, changes the status and sends a push to the customer's devices. It changes
 * the ticket that it is given.
 */
import { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import { addressOf } from '../../src/runtime/navigation/screen.ts';
import { addSeconds, now } from '../../src/runtime/values/dateTime.ts';
import { Ticket as TicketScreen } from '../../src/screens/service.ts';
import { findCustomer } from '../customers/customers.ts';
import { tokensOf } from '../devices.ts';
import type { Both } from '../inLanguage.ts';
import { sendPush } from '../phoneLine.ts';
import type { Ticket } from './Ticket.ts';
import { tell } from './tell.ts';

/** How long customer service takes to answer. */
export const secondsToAnswer = 20;

const first: Both = [
  'Dzień dobry! Dziękujemy za wiadomość. Sprawdzamy to ze sklepem i odezwiemy się najpóźniej jutro.',
  'Hello! Thank you for getting in touch. We are checking this with the store and will get back to you by tomorrow.',
];
const later: readonly Both[] = [
  ['Dziękujemy, to nam bardzo pomoże.', 'Thank you, that helps us a lot.'],
  [
    'Sprawa jest załatwiona. Czy możemy pomóc w czymś jeszcze?',
    'This has been sorted out. Is there anything else we can do for you?',
  ],
];
const news: Both = ['Obsługa klienta odpisała', 'Customer service has replied'];

/** Answers the customer's last message, if `secondsToAnswer` have passed. */
export function letStaffAnswer(ticket: Ticket): void {
  const last = ticket.messages.at(-1);
  const customer = findCustomer(ticket.customerId);
  // Calling this repeatedly does no harm, because after a reply the last message is no longer the
  // customer's. A new message within the 20 seconds starts the wait again, so both get one reply.
  // The times are compared as strings, so their text order must be their order in time.
  if (!last?.isClient || !customer || addSeconds(last.writtenAt, secondsToAnswer) > now()) return;
  const answers = ticket.messages.filter(({ isClient }) => !isClient).length;
  // With no earlier reply the text is `first`. After that the two later ones alternate: one
  // earlier reply gives `later[1]`, two give `later[0]`.
  const text = tell(customer, answers ? (later[answers % later.length] ?? first) : first);
  // Counted from the customer's message, not from now, so the time is the same however late the
  // ticket is read.
  const writtenAt = addSeconds(last.writtenAt, secondsToAnswer);
  ticket.messages.push({ id: last.id + 1, text, isClient: false, writtenAt, photos: [] });
  ticket.status = TicketStatus.Answered;
  const message = {
    title: tell(customer, news),
    body: text,
    deepLink: addressOf(TicketScreen, { Ticket_ID: ticket.id }),
  };
  for (const token of tokensOf(customer.id)) sendPush(token, message);
}
