import { texts } from '../runtime/values/texts.ts';
import { LotteryIcon } from './LotteryIcon.tsx';
import { TicketItem } from './TicketItem.tsx';

const t = texts({
  'pl-PL': {
    about: 'Aplikacja nie przechowuje Twoich losów. To przykłady, które pokazują, jak wyglądają.',
    before: 'Los przed losowaniem',
    after: 'Los po losowaniu',
    example: 'Przykład',
  },
  'en-001': {
    about: 'The app does not keep your tickets. These are examples that show what they look like.',
    before: 'A ticket before the draw',
    after: 'A ticket after the draw',
    example: 'Example',
  },
});

/** Examples, the same for all customers and marked as such. */
export const YourTickets = () => (
  <>
    <p>{t.about}</p>
    <ul>
      <TicketItem Icon={<LotteryIcon name="Ticketsmallred" />} TicketName={t.before} TicketDate={t.example} />
      <TicketItem Icon={<LotteryIcon name="Ticketsmallgrey" />} TicketName={t.after} TicketDate={t.example} />
    </ul>
  </>
);
