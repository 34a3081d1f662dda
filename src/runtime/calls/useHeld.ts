import { type Signal, useSignal, useSignalEffect } from '@preact/signals';
import { useComingBack } from '../taps/useComingBack.ts';
import { type Data, useData } from './useData.ts';

interface Held<T> extends Signal<T | undefined>, Pick<Data<T>, 'refresh'> {}

/**
 * What the back end holds, as far as this screen knows: as it has answered, and as it has agreed to since. Another
 * phone may change it too, so it is asked for again when the shopper comes back.
 */
export function useHeld<T>(ask: () => Promise<T>): Held<T> {
  const held = useSignal<T>();
  const answer = useData(async () => ({ before: held.peek(), latest: await ask() }));
  useSignalEffect(() => {
    if (!answer.value) return;
    const { before, latest } = answer.value;
    // What the back end has agreed to while the answer was on its way is newer.
    if (held.peek() === before) held.value = latest;
  });
  useComingBack(() => answer.value && answer.refresh());
  return Object.assign(held, { refresh: answer.refresh });
}
