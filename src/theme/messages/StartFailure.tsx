import { texts } from '../../runtime/values/texts.ts';
import { AgainButton } from './AgainButton.tsx';
import { BlankSlate } from './BlankSlate.tsx';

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

/** Stands in for the first screen when a part of the app did not come. */
export const StartFailure = () => (
  <main class="content">
    <BlankSlate
      icon="wifiOff"
      title={t.title}
      heading="h1"
      actions={<AgainButton again={() => location.reload()} />}
    >
      <p>{t.text}</p>
    </BlankSlate>
  </main>
);
