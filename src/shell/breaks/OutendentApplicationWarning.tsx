/*
 * Shows a heading and a sentence that recommend an update. It has no button, so any action must
 * come from what surrounds it.
 */
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    title: 'Dostępna jest nowa wersja aplikacji',
    text: 'Zaktualizuj aplikację, aby korzystać z najnowszych funkcji i ofert.',
  },
  'en-001': {
    title: 'A new version of the app is available',
    text: 'Update the app to get the latest features and offers.',
  },
});

/** Recommends a newer version of the app. */
export const OutendentApplicationWarning = () => (
  <>
    <h2 class="warning-header">{t.title}</h2>
    <p>{t.text}</p>
  </>
);
