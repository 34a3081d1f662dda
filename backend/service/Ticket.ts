import type { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import type { TicketsRec } from '../../src/service/ticketRecords.ts';

/** A text with its photos. */
export interface Written {
  text: string;
  /** The ids of its photos. */
  photos: number[];
}

export interface Message extends Written {
  id: number;
  isClient: boolean;
  writtenAt: string;
}

/** A complaint with its conversation. */
export interface Ticket {
  id: number;
  customerId: number;
  form: TicketsRec;
  status: TicketStatus;
  /** The first message is the complaint itself. */
  messages: Message[];
}
