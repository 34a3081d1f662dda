import { effect } from '@preact/signals-core';

/** Does this when the screen goes for which a model is being made. */
export function whenGone(end: () => void): void {
  // An effect that reads no signal runs once, and is cleaned up with its model.
  effect(() => end);
}

/** Tells whether the screen still stands for which a model is being made. */
export function presence(): () => boolean {
  let isHere = true;
  whenGone(() => {
    isHere = false;
  });
  return () => isHere;
}
