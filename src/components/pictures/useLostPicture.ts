import { signal, useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { growingPause } from '../../runtime/work/timers.ts';
import { onComingOnline } from '../../sync/onComingOnline.ts';

/** Counts the occasions on which all failed pictures are tried again. */
const chances = signal(0);
export const tryPicturesAgain = () => void chances.value++;
onComingOnline(tryPicturesAgain);
onLifeCycle('resume', tryPicturesAgain);

/**
 * Whether a picture has failed to load, and what to call when it does. It must not be drawn then, because the browser would
 * show its sign for a broken picture. It is tried again after growing pauses, and another address at once.
 */
export function useLostPicture(address = '') {
  const lost = useSignal<{ at: number; address: string }>();
  const isLost = lost.value?.at === chances.value && lost.value.address === address;
  const tries = useRef(0);
  useEffect(() => {
    if (!isLost) return;
    const tryAgain = () => {
      lost.value = undefined;
    };
    const timer = setTimeout(tryAgain, growingPause(tries.current++));
    return () => clearTimeout(timer);
  }, [isLost, lost]);
  return {
    isLost,
    lose: () => {
      lost.value = { at: chances.peek(), address };
    },
  };
}
