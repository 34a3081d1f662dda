import { signal, useSignal } from '@preact/signals';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { onComingOnline } from '../../sync/onComingOnline.ts';

/** Counts the occasions on which all failed pictures are tried again. */
const chances = signal(0);
export const tryPicturesAgain = () => void chances.value++;
onComingOnline(tryPicturesAgain);
onLifeCycle('resume', tryPicturesAgain);

/**
 * Whether a picture has failed to load, and what to call when it does. It must not be drawn then, because the browser would
 * show its sign for a broken picture. Another address is tried anew.
 */
export function useLostPicture(address = '') {
  const lost = useSignal<{ at: number; address: string }>();
  return {
    isLost: lost.value?.at === chances.value && lost.value.address === address,
    lose: () => {
      lost.value = { at: chances.peek(), address };
    },
  };
}
