import { texts } from '../../runtime/values/texts.ts';
import { BesideTheCard } from './BesideTheCard.tsx';

const t = texts({
  'pl-PL': {
    title: 'Aplikacja jest otwarta w innym oknie',
    text: 'Zamknij je, aby kontynuować tutaj.',
  },
  'en-001': {
    title: 'The app is open in another window',
    text: 'Close it to continue here.',
  },
});

/** Shown while the app is open in another window, which works with the phone's database. */
export const OpenElsewhere = () => (
  <BesideTheCard icon="copy" title={t.title}>
    <p>{t.text}</p>
  </BesideTheCard>
);
