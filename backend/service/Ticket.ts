import type { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';

/** What was written, and by which sending it came from a phone. */
export interface Written {
  text: string;
  /** The ids of its photos. */
  photos: number[];
  SubmissionId?: string;
  Version?: number;
}

export interface Message extends Written {
  id: number;
  isClient: boolean;
  writtenAt: string;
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
