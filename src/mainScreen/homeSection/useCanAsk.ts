import { useSignal } from '@preact/signals';
import { isOnline } from '../../platform/network.ts';
import { useComingBack } from '../../runtime/navigation/useComingBack.ts';

/**
 * Whether there was a connection when the shopper came to the home section. Without one, nothing is asked that only the
 * back end can take the answer to. What is asked stays when the connection goes, with all that was ticked.
 */
export function useCanAsk(): boolean {
  const canAsk = useSignal(isOnline.peek());
  useComingBack(() => {
    canAsk.value ||= isOnline.peek();
  });
  return canAsk.value;
}
