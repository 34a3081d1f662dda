import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { acceptNewDocuments } from '../../onboarding/legal/acceptNewDocuments.ts';
import { NewDocuments } from '../../onboarding/legal/NewDocuments.tsx';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { noteAcceptedDocuments } from '../../sync/answeredQuestions.ts';
import { AcceptLegalDocuments } from './homeCalls.ts';
import { useCanAsk } from './useCanAsk.ts';

const t = texts({
  'pl-PL': { title: 'Zmieniły się nasze dokumenty' },
  'en-001': { title: 'Our documents have changed' },
});

const accept = (AcceptedLegalList: number[]) =>
  AcceptedLegalList.length
    ? acceptNewDocuments(AcceptLegalDocuments, AcceptedLegalList)
    : noteAcceptedDocuments();

/** Asks for the consent to new documents, as soon as the customer's row says that there are some. */
export function HomeLegalDocuments() {
  const isToApprove = useData(GetLocalCustomer, { isOptional: true }).value?.IsNewLegalDocumentsToApprove;
  useEffect(() => {
    // Every call of the home section tells it to the back end.
    if (isToApprove !== undefined) Zivrana.IsLegalDocForce.value = isToApprove;
  }, [isToApprove]);
  const canAsk = useCanAsk();
  return isToApprove && canAsk && !Zivrana.ForceRelogin.value ? <Question /> : null;
}

function Question() {
  const hasFailed = useSignal(false);
  // After a failure the question waits for the next visit.
  if (hasFailed.value) return null;
  return (
    <section class="card">
      <NewDocuments
        heading={<h2>{t.title}</h2>}
        accept={accept}
        failed={() => {
          hasFailed.value = true;
        }}
        nothingLeft={noteAcceptedDocuments}
      />
    </section>
  );
}
