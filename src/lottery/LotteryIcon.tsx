import { Icon } from '../components/icons/Icon.tsx';
import type { IconName } from '../components/icons/icons.ts';
import './lottery.css';

const drawings = {
  Ticket: ['lotteryTicket', 'red'],
  Ticketsmallred: ['lotteryTicket', 'red'],
  Ticketsmallgrey: ['lotteryTicket', 'grey'],
  results1: ['gift', 'red'],
  results2: ['basket', 'green'],
  results3: ['star', 'red'],
  results4: ['card', 'green'],
  results5: ['heart', 'red'],
} satisfies Record<string, [IconName, 'red' | 'green' | 'grey']>;

/** The lottery's own pictures. */
export function LotteryIcon({ name }: { name: keyof typeof drawings }) {
  const [drawing, colour] = drawings[name];
  return (
    <span class={`lottery-icon ${colour}`}>
      <Icon name={drawing} />
    </span>
  );
}
