import { texts } from '../runtime/values/texts.ts';
import { LotteryIcon } from './LotteryIcon.tsx';
import { TicketItem } from './TicketItem.tsx';

const t = texts({
  'pl-PL': {
    about: 'To tylko przykłady. Pokazują, jak wygląda lista wygranych losów.',
    results1: 'Kosz prezentów',
    results2: 'Zakupy na cały miesiąc',
    results3: 'Zestaw garnków',
    results4: 'Karta podarunkowa',
    results5: 'Kolacja dla dwojga',
    example: 'Przykład',
    confirmed: 'Potwierdzony',
    checked: 'Sprawdzany',
  },
  'en-001': {
    about: 'These are only examples. They show what a list of winning tickets looks like.',
    results1: 'A hamper of treats',
    results2: 'Shopping for a whole month',
    results3: 'A set of pots',
    results4: 'A gift card',
    results5: 'Dinner for two',
    example: 'Example',
    confirmed: 'Confirmed',
    checked: 'Being checked',
  },
});

const examples = [
  { icon: 'results1', isConfirmed: true },
  { icon: 'results2', isConfirmed: true },
  { icon: 'results3', isConfirmed: false },
  { icon: 'results4', isConfirmed: true },
  { icon: 'results5', isConfirmed: false },
] as const;

/** Examples, the same for all customers and marked as such. */
export const ResultsOfDraw = () => (
  <>
    <p>{t.about}</p>
    <ul>
      {examples.map(({ icon, isConfirmed }) => (
        <TicketItem
          key={icon}
          Icon={<LotteryIcon name={icon} />}
          TicketName={t[icon]}
          TicketDate={t.example}
          Status={
            <span class={`ticket-status ${isConfirmed ? 'confirmed' : ''}`}>
              {isConfirmed ? t.confirmed : t.checked}
            </span>
          }
        />
      ))}
    </ul>
  </>
);
