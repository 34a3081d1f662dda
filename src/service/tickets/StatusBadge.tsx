/*
 * Shows a ticket's status in the given language, while the CSS class is derived from the English
 * status in either language, so switching the language leaves the styling unchanged.
 */
import { Language } from '../../model/configuration/Language.ts';
import type { TicketsRec } from '../ticketRecords.ts';
import { GetClass } from './GetClass.ts';
import './tickets.css';

interface StatusBadgeProps {
  ticket: Pick<TicketsRec, 'Status_PL' | 'Status_EN'>;
  LanguageId: Language;
}

export const StatusBadge = ({ ticket: { Status_PL, Status_EN }, LanguageId }: StatusBadgeProps) => (
  <span class={`item-status ${GetClass(Status_EN)}`}>
    {LanguageId === Language.PL ? Status_PL : Status_EN}
  </span>
);
