import { effect } from '@preact/signals-core';
import { isOnline } from '../platform/network.ts';
import { later } from '../runtime/work/run.ts';

/** Does something each time that the phone finds its connection again. */
export function onComingOnline(work: () => unknown): void {
  let wasOnline = isOnline.peek();
  effect(() => {
    if (isOnline.value && !wasOnline) later('coming online', work);
    wasOnline = isOnline.value;
  });
}
