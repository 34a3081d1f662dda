import type { ComponentChildren } from 'preact';
import './lottery.css';

interface TicketItemProps {
  Icon: ComponentChildren;
  TicketName: ComponentChildren;
  TicketDate: ComponentChildren;
  /** Only a winning ticket has one. */
  Status?: ComponentChildren;
}

export const TicketItem = ({ Icon, TicketName, TicketDate, Status }: TicketItemProps) => (
  <li class="row lottery-ticket">
    {Icon}
    <span class="grow stack tight">
      <strong>{TicketName}</strong>
      <small class="hint">{TicketDate}</small>
    </span>
    {Status}
  </li>
);
