/*
 * Shows the legal documents twice, as consents still to give and as consents already given. Each
 * exhibit first connects a small back end that answers every call with the example documents, and
 * then renders the app's own component, which reports back through its handlers.
 */
import { useSignal } from '@preact/signals';
import { documentRow } from '../../backend/legal/documentRow.ts';
import { legalDocuments } from '../../backend/legal/legalDocuments.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { Language, languageOf } from '../../src/model/configuration/Language.ts';
import { LegalDocuments } from '../../src/onboarding/legal/LegalDocuments.tsx';
import { LegalDocumentsAccepted } from '../../src/onboarding/legal/LegalDocumentsAccepted.tsx';
import { GetAcceptedLegals } from '../../src/onboarding/legal/legalCalls.ts';
import { connectBackEnd } from '../../src/runtime/calls/serverCall.ts';
import { currentLocale, texts } from '../../src/runtime/values/texts.ts';

const t = texts({
  'pl-PL': { consents: 'Twoje zgody', documents: 'Dokumenty prawne', next: 'Dalej' },
  'en-001': { consents: 'Your consents', documents: 'Legal documents', next: 'Next' },
});

/** A back end that has nothing but the documents. */
const connectDocuments = () =>
  connectBackEnd(async ({ path }) => {
    // Only documents without a category are sent, in the current language. The path decides just
    // the last argument of documentRow: true for GetAcceptedLegals, false for any other call.
    const Result = legalDocuments
      .filter(({ category }) => !category)
      .map((document) =>
        documentRow(document, languageOf(currentLocale.value), path === GetAcceptedLegals.path),
      );
    return { status: 200, body: { outputs: { Result } } };
  });

export function ConsentsToGive() {
  // Has to come before LegalDocuments is rendered, or its first call could go out with no back end
  // to answer it.
  connectDocuments();
  // Stays false until LegalSelect reports otherwise, which keeps the Next button disabled; while a
  // document is being read the button is gone altogether.
  const canContinue = useSignal(false);
  const isReading = useSignal(false);
  return (
    <Layout_Zivrana
      title={t.consents}
      bottom={
        !isReading.value && (
          <button type="button" class="btn btn-primary" disabled={!canContinue.value}>
            {t.next}
          </button>
        )
      }
    >
      <LegalDocuments
        IsNewCustomer
        IsNeedToApprove={false}
        IsForceToApprove={false}
        LanguageId={Language.PL}
        CustomerExternalGuid=""
        LegalSelect={(_, CanContinue) => (canContinue.value = CanContinue)}
        DocSelected={(IsSelected) => (isReading.value = IsSelected)}
      />
    </Layout_Zivrana>
  );
}

export function ConsentsGiven() {
  connectDocuments();
  // DocSelected sets this and it returns as IsLegalDocumentShown, so the component's view depends
  // on this round trip.
  const isReading = useSignal(false);
  return (
    <Layout_Zivrana title={t.documents}>
      <LegalDocumentsAccepted
        IsShownOnly
        IsLegalDocumentShown={isReading.value}
        LegalSelect={async () => {}}
        DocSelected={(IsSelected) => (isReading.value = IsSelected)}
      />
    </Layout_Zivrana>
  );
}
