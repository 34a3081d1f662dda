import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { logOut } from '../../home/logOut.ts';
import { Home2 } from '../../home/screens.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { languageOf } from '../../model/Language.ts';
import { useBackKey } from '../../runtime/backKey.ts';
import { UserException } from '../../runtime/exceptions.ts';
import { navigate } from '../../runtime/navigation.ts';
import { currentLocale, texts } from '../../runtime/texts.ts';
import { useOneAtATime } from '../../runtime/useOneAtATime.ts';
import { logPageView, logTap } from '../../shell/bars/logTap.ts';
import { OfflineDataSyncEvents } from '../../shell/sync/OfflineDataSyncEvents.tsx';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { OnBoarding } from '../screens.ts';
import { AcceptConsents } from './AcceptConsents.tsx';
import { LegalDocuments } from './LegalDocuments.tsx';
import { AcceptNewLegalDocuments } from './legalCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Zmieniły się nasze dokumenty',
    text: 'Zaakceptuj je, żeby dalej korzystać z karty.',
    logOut: 'Wyloguj się',
  },
  'en-001': {
    title: 'Our documents have changed',
    text: 'Please accept them to go on using your card.',
    logOut: 'Log out',
  },
});

/** Stops a customer until new documents are accepted, or the customer logs out. */
export function NewForceShowLegalDocuments() {
  const LegalDocIsSelected = useSignal(false);
  const LegalDocumentIdList2 = useSignal<readonly number[]>([]);
  const ShowDocs = useSignal(false);
  const { isBusy, run } = useOneAtATime();
  useBackKey(() => navigate(OnBoarding));
  useEffect(() => logPageView('NewLegalDocuments'), []);

  const ButtonOnClick = async () => {
    logTap('Accept new force legal documents');
    const AcceptedLegalList = [...LegalDocumentIdList2.peek()];
    const { Success, Error: refusal } = await AcceptNewLegalDocuments({ AcceptedLegalList });
    if (!Success) throw new UserException('Zivrana.CustomerError', refusal);
    await navigate(Home2, { ShowSectionNumber: HomeSection.Home });
  };
  const ButtonOnClick2 = () => {
    logTap('New force legal documents - User logout');
    return logOut();
  };
  return (
    <Layout_Zivrana>
      <OfflineDataSyncEvents />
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
            <AcceptConsents
              isAllowed={LegalDocIsSelected.value}
              isBusy={isBusy.value}
              onClick={() => run(ButtonOnClick)}
            />
            <button type="button" class="btn" onClick={() => run(ButtonOnClick2)}>
              {t.logOut}
            </button>
          </>
        )}
      </div>
    </Layout_Zivrana>
  );
}
