/*
 * The Polish and English name of every ticket status. The `Record` type makes the compiler reject
 * a status without a text.
 */
import { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import type { Both } from '../inLanguage.ts';

export const statusTexts: Record<TicketStatus, Both> = {
  [TicketStatus.New]: ['Nowe', 'New'],
  [TicketStatus.InProgress]: ['W trakcie', 'In progress'],
  [TicketStatus.Answered]: ['Odpowiedź udzielona', 'Answered'],
  [TicketStatus.Closed]: ['Zamknięte', 'Closed'],
  [TicketStatus.Rejected]: ['Odrzucone', 'Rejected'],
};
