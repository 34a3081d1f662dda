/*
 * Shows the customer's legal documents and sends each changed consent to the back end. A category
 * id picks the documents of that category; with 0 the full list appears, where a document can be
 * opened for reading and its consent given or withdrawn. Whether a text is open is held here,
 * because the way back depends on it.
 */
import { useSignal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { LegalDocumentsAccepted } from '../../onboarding/legal/LegalDocumentsAccepted.tsx';
import { LegalDocumentsShowByCategoryId } from '../../onboarding/legal/LegalDocumentsShowByCategoryId.tsx';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { Page } from '../../shell/Page.tsx';
import { AcceptLegalDocuments, WithdrawYourConsentLegalDocuments } from './legalAnswerCalls.ts';

const t = texts({ 'pl-PL': { title: 'Dokumenty prawne' }, 'en-001': { title: 'Legal documents' } });

interface Inputs {
  IsShownOnly: boolean;
  /** 0 for all of the customer's documents. */
  LegalCategoryId: number;
}

/**
 * Accepting takes a list, so the single id is wrapped, while withdrawing takes the id itself. Both
 * answer with the same fields.
 */
async function answerDocument(LegalDocumentId: number, Value: boolean): Promise<void> {
  // Logged before the back end answers and with the same text for both choices, so it counts
  // attempts.
  logTap('Accepted Legal documents ');
  const { Success, Error: refusal } = Value
    ? await AcceptLegalDocuments({ AcceptedLegalList: [LegalDocumentId] })
    : await WithdrawYourConsentLegalDocuments({ LegalDocumentId });
  // A refusal arrives as a normal answer. Throwing makes the promise reject, so the caller does
  // not take the consent for changed.
  if (!Success) throw new UserException('Zivrana.CustomerError', refusal);
}

/** The customer's legal documents, whose consents can be changed here. */
export function AcceptedLegalAndTerms({ IsShownOnly, LegalCategoryId }: Inputs) {
  const isReading = useSignal(false);
  const showText = (IsSelected: boolean) => {
    AddAnalyticsLog('legal', { legal_category: 'legal documents selected' });
    logPageView('LegalTermsDetails');
    isReading.value = IsSelected;
  };
  // With a text open, the first step back returns to the list and the second leaves the screen. In
  // a category nothing sets isReading, so the first step leaves.
  const goBack = () => {
    if (!isReading.peek()) return back();
    isReading.value = false;
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="AcceptedLegalAndTerms" back={goBack}>
      {LegalCategoryId ? (
        <LegalDocumentsShowByCategoryId LegalCategoryId={LegalCategoryId} />
      ) : (
        <LegalDocumentsAccepted
          IsShownOnly={IsShownOnly}
          IsLegalDocumentShown={isReading.value}
          LegalSelect={answerDocument}
          DocSelected={showText}
        />
      )}
    </Page>
  );
}
