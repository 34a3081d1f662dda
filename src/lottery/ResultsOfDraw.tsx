import { LotteryIcon } from './LotteryIcon.tsx';
import { TicketItem } from './TicketItem.tsx';

const examples = [
  { icon: 'results1', name: 'Kosz prezentów', isConfirmed: true },
  { icon: 'results2', name: 'Zakupy na cały miesiąc', isConfirmed: true },
  { icon: 'results3', name: 'Zestaw garnków', isConfirmed: false },
  { icon: 'results4', name: 'Karta podarunkowa', isConfirmed: true },
  { icon: 'results5', name: 'Kolacja dla dwojga', isConfirmed: false },
] as const;

/** The same rows for everybody, and marked as what they are. */
export const ResultsOfDraw = () => (
  <>
    <h2>Wyniki losowań</h2>
    <p>To tylko przykłady. Pokazują, jak wygląda lista wygranych losów.</p>
    <ul>
      {examples.map(({ icon, name, isConfirmed }) => (
        <TicketItem
          key={icon}
          Icon={<LotteryIcon name={icon} />}
          TicketName={name}
          TicketDate="Przykład"
          Status={
            <span class={`ticket-status ${isConfirmed ? 'confirmed' : ''}`}>
              {isConfirmed ? 'Potwierdzony' : 'Sprawdzany'}
            </span>
          }
        />
      ))}
    </ul>
  </>
);
