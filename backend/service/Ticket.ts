import type { TicketStatus } from '../../src/exchanged/ticketServiceRecords.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';

export interface Message {
  id: number;
  text: string;
  isClient: boolean;
  writtenAt: string;
  /** The ids of its photos. */
  photos: number[];
}

/** What a customer has written about, and all that was said since. */
export interface Ticket {
  id: number;
  customerId: number;
  form: TicketsRec;
  status: TicketStatus;
  /** The first one opened the ticket. */
  messages: Message[];
}
