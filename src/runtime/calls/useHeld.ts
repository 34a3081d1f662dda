import { type Signal, useSignal, useSignalEffect } from '@preact/signals';
import { useData } from './useData.ts';

/** What the back end holds, as far as this screen knows: as it has answered, and as it has agreed to since. */
export function useHeld<T>(ask: () => Promise<T>): Signal<T | undefined> {
  const answer = useData(ask);
  const held = useSignal<T>();
  useSignalEffect(() => {
    held.value = answer.value;
  });
  return held;
}
