import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { ReloginRequest } from './ReloginRequest.tsx';
import { isStoreToConfirm, StoreQuestion } from './StoreQuestion.tsx';
import { isTobaccoToAsk, TobaccoQuestion } from './TobaccoQuestion.tsx';

/** What the customer is asked on the home section: one thing at a time, and nothing that cannot be answered now. */
export function HomeQuestions() {
  const customer = useData(GetLocalCustomer, { isOptional: true }).value;
  if (!isOnline.value) return null;
  if (Zivrana.ForceRelogin.value) return <ReloginRequest />;
  // The documents come first, on the page itself.
  if (customer?.IsNewLegalDocumentsToApprove) return null;
  if (isTobaccoToAsk()) return <TobaccoQuestion />;
  return customer && isStoreToConfirm(customer) ? <StoreQuestion {...customer} /> : null;
}
