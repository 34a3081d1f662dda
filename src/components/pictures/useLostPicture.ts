import { signal, useSignal } from '@preact/signals';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { onComingOnline } from '../../sync/onComingOnline.ts';

/** Counts the moments since when pictures that have failed may load after all. */
const chances = signal(0);
export const tryPicturesAgain = () => void chances.value++;
onComingOnline(tryPicturesAgain);
onLifeCycle('resume', tryPicturesAgain);

/** Whether a picture is lost, and what its failure calls. It must not be drawn then: the browser would put a sign there. */
export function useLostPicture() {
  const lostAt = useSignal<number>();
  return {
    isLost: lostAt.value !== undefined && lostAt.value === chances.value,
    lose: () => {
      lostAt.value = chances.peek();
    },
  };
}
