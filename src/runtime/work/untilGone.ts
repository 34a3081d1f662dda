import { effect } from '@preact/signals-core';

/** For a model: a signal that is aborted when the model's screen goes. */
export function untilGone(): AbortSignal {
  const gone = new AbortController();
  // An effect that reads no signal runs once, and is cleaned up with its model.
  effect(() => () => gone.abort());
  return gone.signal;
}
