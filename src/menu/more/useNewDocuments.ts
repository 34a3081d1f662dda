import { useRef } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { NewForceShowLegalDocuments } from '../../screens/onboarding.ts';
import { GetNewForceShowLegalDocuments2 } from './moreCalls.ts';

/**
 * Opens new legal documents that have to be accepted. It asks once, and only while the menu is on show: the customer
 * must not be led away from the card at the till.
 */
export function useNewDocuments(isShown: boolean): void {
  const isAnswered = useRef(false);
  const ask = async (left: AbortSignal) => {
    if (!isShown || isAnswered.current || !isOnline.peek()) return undefined;
    const { Show } = await GetNewForceShowLegalDocuments2();
    if (left.aborted) return undefined;
    isAnswered.current = true;
    return Show ? to(NewForceShowLegalDocuments) : undefined;
  };
  useWork('GetNewForceShowLegalDocuments2', ask, [isShown]);
}
