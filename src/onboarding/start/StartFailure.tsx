import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { BesideTheCard } from './BesideTheCard.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie udało się uruchomić aplikacji',
    text: 'Sprawdź połączenie z internetem i spróbuj ponownie.',
  },
  'en-001': {
    title: 'The app could not start',
    text: 'Please check your internet connection and try again.',
  },
});

/** Shown instead of the first screen when a part of the app could not be loaded. */
export const StartFailure = () => (
  <BesideTheCard icon="wifiOff" title={t.title} actions={<AgainButton again={() => location.reload()} />}>
    <p>{t.text}</p>
  </BesideTheCard>
);
