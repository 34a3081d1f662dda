/*
 * Tells the shopper that a new version is being downloaded. It only shows texts, and leaves the
 * way back to Page.
 */
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../Page.tsx';

const t = texts({
  'pl-PL': {
    title: 'Aktualizujemy aplikację',
    message: 'Nowa wersja pobiera się w tle. Możesz dalej korzystać z aplikacji.',
  },
  'en-001': {
    title: 'Updating the app',
    message: 'The new version is downloading in the background. You can keep using the app.',
  },
});

/**
 * Page gets no `page_title`, so `usePage` reports no visit.
 */
export function BackgroundUpdate() {
  return (
    <Page name={t.title}>
      <BlankSlate icon="download" heading="h1" title={t.title}>
        <p>{t.message}</p>
      </BlankSlate>
    </Page>
  );
}
