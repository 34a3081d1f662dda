import { texts } from '../runtime/values/texts.ts';

/** What everybody has to know before they join a household, wherever they are invited. */
export const joining = texts({
  'pl-PL': {
    meaning:
      'Każdy zachowuje swoją kartę, a zakupy wszystkich liczą się na koncie osoby, która zaprasza. To, co masz teraz w portmonetce, wróci do Ciebie, gdy odejdziesz. Możesz to zrobić w każdej chwili.',
  },
  'en-001': {
    meaning:
      'Everyone keeps their own card, and all your shopping counts towards the account of the person who invites you. What is in your wallet now will be there again when you leave. You can do so at any time.',
  },
});
