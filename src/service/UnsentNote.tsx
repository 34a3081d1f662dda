import { texts } from '../runtime/values/texts.ts';
import { Drafts, isBegun } from './drafts.ts';

const t = texts({
  'pl-PL': { lost: 'Niewysłana wiadomość do obsługi klienta wtedy przepadnie.' },
  'en-001': { lost: 'Your unsent message to customer service will then be lost.' },
});

/** Tells whoever thinks of leaving that the phone forgets what they have begun to write. */
export const UnsentNote = () => Drafts.value.some(isBegun) && <p>{t.lost}</p>;
