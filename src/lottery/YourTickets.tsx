import { LotteryIcon } from './LotteryIcon.tsx';
import { TicketItem } from './TicketItem.tsx';

/** The same rows for everybody, and marked as what they are. */
export const YourTickets = () => (
  <>
    <h2>Twoje losy</h2>
    <p>Aplikacja nie przechowuje Twoich losów. To przykłady, które pokazują, jak wyglądają.</p>
    <ul>
      <TicketItem
        Icon={<LotteryIcon name="Ticketsmallred" />}
        TicketName="Los przed losowaniem"
        TicketDate="Przykład"
      />
      <TicketItem
        Icon={<LotteryIcon name="Ticketsmallgrey" />}
        TicketName="Los po losowaniu"
        TicketDate="Przykład"
      />
    </ul>
  </>
);
