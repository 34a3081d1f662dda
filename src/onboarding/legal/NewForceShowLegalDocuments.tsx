import { useEffect } from 'preact/hooks';
import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { backHandler, useBackKey } from '../../runtime/navigation/backKey.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import { LogOut } from '../../screens/menu.ts';
import { CardWithoutConnection } from '../../shell/failures/CardWithoutConnection.tsx';
import { toSection } from '../../shell/toSection.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { acceptNewDocuments } from './acceptNewDocuments.ts';
import { AcceptNewLegalDocuments } from './legalCalls.ts';
import { NewDocuments } from './NewDocuments.tsx';

const t = texts({
  'pl-PL': {
    title: 'Zmieniły się nasze dokumenty',
    text: 'Potrzebujemy na nie Twojej zgody.',
    logOut: 'Wyloguj się',
  },
  'en-001': {
    title: 'Our documents have changed',
    text: 'We need your consent to them.',
    logOut: 'Logout',
  },
});

/** Not to the menu, which would open this screen again. */
const goHome = () => toSection(HomeSection.Home, 'SlideFromLeft');

/** The documents were accepted on another phone, or by a call whose answer was lost. */
async function goOn() {
  await noteAcceptedDocuments();
  return toSection(HomeSection.Home);
}

/** Asks for the consent to new documents each time that the customer opens the menu. */
export function NewForceShowLegalDocuments() {
  useBackKey(goHome);
  useEffect(() => logPageView('NewLegalDocuments'), []);

  const accept = async (AcceptedLegalList: number[]) => {
    logTap('Accept new force legal documents');
    await acceptNewDocuments(AcceptNewLegalDocuments, AcceptedLegalList);
    return toSection(HomeSection.Home);
  };
  const askToLogOut = () => {
    logTap('New force legal documents - User logout');
    return to(LogOut);
  };
  return (
    // Does what the back key does: while a document's text is open, that leads back to the list.
    <Layout_Zivrana EventHeaderLeft={() => backHandler()?.()}>
      <NewDocuments
        heading={
          <>
            <h1 tabIndex={-1}>{t.title}</h1>
            <p>{t.text}</p>
          </>
        }
        accept={accept}
        nothingLeft={() => background('nothing left to accept', goOn)}
      >
        <CardWithoutConnection />
        <button type="button" class="btn" onClick={askToLogOut}>
          {t.logOut}
        </button>
      </NewDocuments>
    </Layout_Zivrana>
  );
}
