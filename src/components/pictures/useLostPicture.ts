import { signal, useSignal } from '@preact/signals';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { onComingOnline } from '../../sync/onComingOnline.ts';

/** Counts the moments since when pictures that have failed may load after all. */
const chances = signal(0);
export const tryPicturesAgain = () => void chances.value++;
onComingOnline(tryPicturesAgain);
onLifeCycle('resume', tryPicturesAgain);

/**
 * Whether a picture is lost, and what its failure calls. It must not be drawn then: the browser would put a sign there.
 * Another address is another chance.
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
