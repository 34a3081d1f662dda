import { effect } from '@preact/signals-core';

/** Is aborted when the screen goes for which a model is being made. */
export function untilGone(): AbortSignal {
  const gone = new AbortController();
  // An effect that reads no signal runs once, and is cleaned up with its model.
  effect(() => () => gone.abort());
  return gone.signal;
}
