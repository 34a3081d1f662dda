import { useEffect, useRef } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { background } from '../../runtime/work/run.ts';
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
      if (!isStillShown) return undefined;
      isAnswered.current = true;
      return Show ? to(NewForceShowLegalDocuments) : undefined;
    });
    return () => {
      isStillShown = false;
    };
  }, [isShown]);
}
