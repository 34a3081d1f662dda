import { type Signal, useSignal, useSignalEffect } from '@preact/signals';
import { useComingBack } from '../navigation/useComingBack.ts';
import { changesAreMade, doubts } from './change.ts';
import { type Data, useData } from './useData.ts';

interface Held<T> extends Signal<T | undefined>, Pick<Data<T>, 'refresh'> {}

/**
 * What the back end holds, as far as this screen knows: as it has answered, and as it has agreed to since. Another
 * phone may change it too, so it is asked for again when the shopper comes back.
 */
export function useHeld<T>(ask: () => Promise<T>, inputs: readonly unknown[] = []): Held<T> {
  const held = useSignal<T>();
  const findOut = async () => {
    doubts.value;
    await changesAreMade();
    return { before: held.peek(), latest: await ask() };
  };
  const answer = useData(findOut, { inputs });
  useSignalEffect(() => {
    if (!answer.value) return;
    const { before, latest } = answer.value;
    // What the back end has agreed to while the answer was on its way is newer.
    if (held.peek() === before) held.value = latest;
  });
  useComingBack(() => answer.value && answer.refresh());
  return Object.assign(held, { refresh: answer.refresh });
}
