import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';

const t = texts({
  'pl-PL': { title: 'Brak dostępu', message: 'Ta strona nie jest dla Ciebie dostępna.' },
  'en-001': { title: 'No access', message: 'You do not have access to this page.' },
});

export function InvalidPermissions() {
  return (
    <Layout_Zivrana EventHeaderLeft={back}>
      <BlankSlate icon="warning" heading="h1" title={t.title}>
        <p>{t.message}</p>
      </BlankSlate>
    </Layout_Zivrana>
  );
}
