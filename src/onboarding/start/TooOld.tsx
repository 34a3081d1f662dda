import { texts } from '../../runtime/values/texts.ts';
import { BesideTheCard } from './BesideTheCard.tsx';

const t = texts({
  'pl-PL': {
    title: 'Aplikacja potrzebuje nowszego systemu',
    text: 'Zaktualizuj system telefonu lub przeglądarkę i otwórz aplikację ponownie.',
  },
  'en-001': {
    title: 'The app needs a newer system',
    text: 'Please update your phone’s system or your browser, and open the app again.',
  },
});

/** Shown instead of the app by a browser that is older than those it is built for. */
export const TooOld = () => (
  <BesideTheCard icon="warning" title={t.title}>
    <p>{t.text}</p>
  </BesideTheCard>
);
