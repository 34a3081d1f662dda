import { effect } from '@preact/signals-core';

/** Tells whether the screen still stands for which a model is being made. */
export function presence(): () => boolean {
  let isHere = true;
  effect(() => () => {
    isHere = false;
  });
  return () => isHere;
}
