import { useRef } from 'preact/hooks';
import { ShowConfirmationStore } from '../../onboarding/ShowConfirmationStore.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { ReloginRequest } from './ReloginRequest.tsx';
import { isStoreToConfirm, StoreQuestion } from './StoreQuestion.tsx';
import { TobaccoQuestion } from './TobaccoQuestion.tsx';
import { useCanAsk } from './useCanAsk.ts';

/** What the customer is asked on the home section: one thing at a time. */
export function HomeQuestions() {
  const { value: customer, pending } = useData(GetLocalCustomer, { isOptional: true });
  const canAsk = useCanAsk();
  const hasRoom = useRef(true);
  if (Zivrana.ForceRelogin.value) return <ReloginRequest />;
  // New documents are asked about first, by `HomeLegalDocuments`.
  if (customer?.IsNewLegalDocumentsToApprove) return null;
  if (canAsk && Zivrana.Segmentation_Tabacco.value) return <TobaccoQuestion />;
  if (customer) return hasRoom.current && isStoreToConfirm(customer) ? <StoreQuestion {...customer} /> : null;
  // Room is kept for the question, so that nothing moves when it comes. If the page has none, it waits for the next visit.
  hasRoom.current &&=
    ShowConfirmationStore() && (pending.value || firstFetch('SyncValidityCustomSettings') === 'awaited');
  return hasRoom.current ? <div class="skeleton home-question-room" /> : null;
}
