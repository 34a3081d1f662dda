import { useEffect } from 'preact/hooks';
import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { LogOut } from '../../screens/menu.ts';
import { toSection } from '../../shell/toSection.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { acceptNewDocuments } from './acceptNewDocuments.ts';
import { AcceptNewLegalDocuments } from './legalCalls.ts';
import { NewDocuments } from './NewDocuments.tsx';

const t = texts({
  'pl-PL': {
    title: 'Zmieniły się nasze dokumenty',
    text: 'Zaakceptuj je, żeby dalej korzystać z karty.',
    logOut: 'Wyloguj się',
  },
  'en-001': {
    title: 'Our documents have changed',
    text: 'Please accept them to keep using your card.',
    logOut: 'Log out',
  },
});

/** Stops a customer until new documents are accepted, or the customer logs out. */
export function NewForceShowLegalDocuments() {
  // The way on is to accept or to log out.
  useBackKey(() => undefined);
  useEffect(() => logPageView('NewLegalDocuments'), []);

  const ButtonOnClick = async (AcceptedLegalList: number[]) => {
    logTap('Accept new force legal documents');
    await acceptNewDocuments(AcceptNewLegalDocuments, AcceptedLegalList);
    return toSection(HomeSection.Home);
  };
  const ButtonOnClick2 = () => {
    logTap('New force legal documents - User logout');
    return to(LogOut);
  };
  return (
    <Layout_Zivrana>
      <NewDocuments
        heading={
          <>
            <h1 tabIndex={-1}>{t.title}</h1>
            <p>{t.text}</p>
          </>
        }
        accept={ButtonOnClick}
      >
        <button type="button" class="btn" onClick={ButtonOnClick2}>
          {t.logOut}
        </button>
      </NewDocuments>
    </Layout_Zivrana>
  );
}
