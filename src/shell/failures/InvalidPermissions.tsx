/*
 * Tells the shopper that a page is not open to them and offers the way back. It checks no
 * permission itself: whoever leads here has already decided.
 */
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Brak dostępu', message: 'Ta strona nie jest dla Ciebie dostępna.' },
  'en-001': { title: 'No access', message: 'You do not have access to this page.' },
});

export function InvalidPermissions() {
  // The title serves twice, as the name given to the layout and as the heading of the message.
  return (
    <Layout_Zivrana name={t.title} EventHeaderLeft={back}>
      <BlankSlate icon="warning" heading="h1" title={t.title}>
        <p>{t.message}</p>
      </BlankSlate>
    </Layout_Zivrana>
  );
}
