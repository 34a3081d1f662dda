import { texts } from '../runtime/values/texts.ts';

/** What everybody has to know before they join a household, wherever they are invited. */
export const joining = texts({
  'pl-PL': {
    meaning:
      'Każdy zachowuje swoją kartę, a zakupy wszystkich liczą się na koncie osoby, która zaprasza. Zobaczysz jej portmonetkę zamiast swojej. Możesz odejść w każdej chwili.',
  },
  'en-001': {
    meaning:
      'Everyone keeps their own card, and all your shopping counts towards the account of the person who invites you. You will see their wallet in place of your own. You can leave at any time.',
  },
});
