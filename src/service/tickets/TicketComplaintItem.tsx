/*
 * Draws one ticket as a card that is a single button: status, topic name, number and creation
 * date. Nothing is loaded or kept here; a tap hands the ticket's `Id` to `EventGoToTicket`, and
 * the parent decides where that leads.
 */
import { DateToLongText } from '../../common/longDates.ts';
import { Language } from '../../model/configuration/Language.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { TicketsRec } from '../ticketRecords.ts';
import { StatusBadge } from './StatusBadge.tsx';
import './tickets.css';

/**
 * The number goes through the texts because its prefix differs by language: ticket 57 reads `Nr
 * 57` or `No. 57`.
 */
const t = texts({
  'pl-PL': { number: (Id: number) => `Nr ${Id}` },
  'en-001': { number: (Id: number) => `No. ${Id}` },
});

interface TicketComplaintItemProps {
  ItemComplaints: TicketsRec;
  LanguageId: Language;
  EventGoToTicket(Id: number): Onward;
}

/** A submission in the list. */
export function TicketComplaintItem(props: TicketComplaintItemProps) {
  const { ItemComplaints: ticket, LanguageId, EventGoToTicket } = props;
  return (
    <button type="button" class="card ticket" onClick={() => EventGoToTicket(ticket.Id)}>
      <StatusBadge ticket={ticket} LanguageId={LanguageId} />
      <b>{LanguageId === Language.PL ? ticket.ItemsName_PL : ticket.ItemsName_EN}</b>
      <small class="hint">
        {t.number(ticket.Id)} · {DateToLongText(ticket.CreatedDateTime)}
      </small>
    </button>
  );
}
