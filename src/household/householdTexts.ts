import { texts } from '../runtime/values/texts.ts';

/** What several places say about a household in the same words. */
export const householdTexts = texts({
  'pl-PL': {
    joining:
      'Każdy zachowuje swoją kartę, a zakupy wszystkich liczą się na koncie osoby, która zaprasza. Zobaczysz jej portmonetkę zamiast swojej. Możesz odejść w każdej chwili.',
    left: 'Nie zbierasz już z domownikami.',
  },
  'en-001': {
    joining:
      'Everyone keeps their own card, and all your shopping counts towards the account of the person who invites you. You will see their wallet in place of your own. You can leave at any time.',
    left: 'You have left the household.',
  },
});
