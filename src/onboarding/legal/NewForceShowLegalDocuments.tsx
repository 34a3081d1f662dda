import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { languageOf } from '../../model/configuration/Language.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/run.ts';
import { changeSession } from '../../shell/leaving/farewell.ts';
import { logOut } from '../../shell/leaving/logOut.ts';
import { toSection } from '../../shell/toSection.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { AcceptConsents } from './AcceptConsents.tsx';
import { LegalDocuments } from './LegalDocuments.tsx';
import { AcceptNewLegalDocuments, User_Logout } from './legalCalls.ts';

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
  const LegalDocIsSelected = useSignal(false);
  const LegalDocumentIdList2 = useSignal<readonly number[]>([]);
  const ShowDocs = useSignal(false);
  // The way on is to accept or to log out.
  useBackKey(() => undefined);
  useEffect(() => logPageView('NewLegalDocuments'), []);

  const ButtonOnClick = async () => {
    logTap('Accept new force legal documents');
    const AcceptedLegalList = [...LegalDocumentIdList2.peek()];
    const { Success, Error: refusal } = await AcceptNewLegalDocuments({ AcceptedLegalList });
    if (!Success) throw new UserException('Zivrana.CustomerError', refusal);
    await noteAcceptedDocuments();
    return toSection(HomeSection.Home);
  };
  const ButtonOnClick2 = async () => {
    logTap('New force legal documents - User logout');
    await logOut();
    background('User_Logout', () => changeSession(User_Logout));
  };
  return (
    <Layout_Zivrana>
      <div class="stack">
        {!ShowDocs.value && (
          <>
            <h1 tabIndex={-1}>{t.title}</h1>
            <p>{t.text}</p>
          </>
        )}
        <LegalDocuments
          IsForceToApprove
          IsNeedToApprove={false}
          IsNewCustomer={false}
          CustomerExternalGuid=""
          LanguageId={languageOf(currentLocale.value)}
          LegalSelect={(LegalDocumentIdList, CanContinue) => {
            LegalDocumentIdList2.value = LegalDocumentIdList;
            LegalDocIsSelected.value = CanContinue;
          }}
          DocSelected={(IsSelected) => {
            ShowDocs.value = IsSelected;
          }}
        />
        {!ShowDocs.value && (
          <>
            <AcceptConsents isAllowed={LegalDocIsSelected.value} onClick={ButtonOnClick} />
            <button type="button" class="btn" onClick={ButtonOnClick2}>
              {t.logOut}
            </button>
          </>
        )}
      </div>
    </Layout_Zivrana>
  );
}
