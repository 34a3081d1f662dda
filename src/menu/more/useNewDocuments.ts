import { useEffect, useRef } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { background } from '../../runtime/work/failures.ts';
import { NewForceShowLegalDocuments } from '../../screens/onboarding.ts';
import { GetNewForceShowLegalDocuments2 } from './moreCalls.ts';

/**
 * Leads to new legal documents that have to be accepted. It asks once, while the menu is on show: nobody is
 * to be taken away from the card at the till.
 */
export function useNewDocuments(isShown: boolean): void {
  const isAnswered = useRef(false);
  useEffect(() => {
    if (!isShown || isAnswered.current || !isOnline.peek()) return;
    let isStillShown = true;
    background('GetNewForceShowLegalDocuments2', async () => {
      const { Show } = await GetNewForceShowLegalDocuments2();
      if (!isStillShown) return;
      isAnswered.current = true;
      if (Show) await navigate(NewForceShowLegalDocuments);
    });
    return () => {
      isStillShown = false;
    };
  }, [isShown]);
}
