import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { openPaymentActivation } from './openScreens.ts';

function CheckBlikActivationIfRunning(): void {
  if (isOnline.peek() && Zivrana.IsStartBlikActivation.peek()) void openPaymentActivation();
}

/** Who left the app to confirm payments at the bank learns with the next look at the card what came of it. */
export function useStartedActivation(isCardShown: boolean): void {
  useEffect(() => {
    if (isCardShown) CheckBlikActivationIfRunning();
  }, [isCardShown]);
}
