import { texts } from '../../runtime/values/texts.ts';
import { BlankSlate } from './BlankSlate.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie udało się uruchomić aplikacji',
    text: 'Sprawdź połączenie z internetem i spróbuj ponownie.',
    retry: 'Spróbuj ponownie',
  },
  'en-001': {
    title: 'The app could not start',
    text: 'Please check your internet connection and try again.',
    retry: 'Try again',
  },
});

/** Stands in for the first screen when a part of the app did not come. */
export const StartFailure = () => (
  <main class="content">
    <BlankSlate
      icon="wifiOff"
      title={t.title}
      heading="h1"
      actions={
        <button type="button" class="btn btn-primary" onClick={() => location.reload()}>
          {t.retry}
        </button>
      }
    >
      <p>{t.text}</p>
    </BlankSlate>
  </main>
);
