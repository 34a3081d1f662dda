import type { CustomerRec } from '../../../model/customer/customerRecords.ts';
import type { ReceiptDetailsDTORec } from '../../../model/receipts/ReceiptDetailsDTORec.ts';
import { dateTime } from '../../../runtime/values/fields.ts';
import type { DraftRec } from '../../drafts.ts';
import { isEmpty, type TicketsRec } from '../../ticketRecords.ts';

/** Fills in what is known, and nothing that has been filled in or touched. */
export function fillIn({ Ticket, Touched }: DraftRec, known: Partial<TicketsRec>): TicketsRec {
  const wanted = Object.entries(known).filter(
    ([name]) => !Touched.includes(name) && isEmpty(Ticket, name as keyof TicketsRec),
  );
  return { ...Ticket, ...Object.fromEntries(wanted) };
}

/** The fields that a receipt can fill in. Tills write dates as "2024-06-28 14:05". */
export function receiptFacts({ Id, FiscalDate }: ReceiptDetailsDTORec): Partial<TicketsRec> {
  const moment = dateTime().parse(`${FiscalDate.replace(' ', 'T')}:00`);
  return { TicketNumber: Id, ...(moment && { Date: moment.slice(0, 10), Whenthestorewasvisited: moment }) };
}

/** The fields that the customer's data can fill in. */
export const customerFacts = ({ Id, FirstName, PhoneNumber, Email }: CustomerRec): Partial<TicketsRec> => ({
  CustomerName: FirstName,
  EmailAddress: Email,
  PhoneNumber: PhoneNumber && `+${PhoneNumber}`,
  CustommerApp: String(Id),
});
