import { useSignal } from '@preact/signals';
import { isOnline } from '../../platform/network.ts';
import { useComingBack } from '../../runtime/navigation/useComingBack.ts';

/**
 * Whether questions can be asked whose answers need a connection: there was one when the shopper came to the home section.
 * A question on show stays when the connection is lost, with all that was ticked.
 */
export function useCanAsk(): boolean {
  const canAsk = useSignal(isOnline.peek());
  useComingBack(() => {
    canAsk.value ||= isOnline.peek();
  });
  return canAsk.value;
}
