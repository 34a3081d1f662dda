import { texts } from '../runtime/values/texts.ts';
import { Drafts, isBegun } from './drafts.ts';

const t = texts({
  'pl-PL': { lost: 'Niewysłana wiadomość do obsługi klienta wtedy przepadnie.' },
  'en-001': { lost: 'Your unsent message to customer service will then be lost.' },
});

/** Warns a customer who is about to log out, or to give the card up, that an unsent message will be lost. */
export const UnsentNote = () => Drafts.value.some(isBegun) && <p>{t.lost}</p>;
