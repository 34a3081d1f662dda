import { type Signal, useSignalEffect } from '@preact/signals';
import { useComingBack } from '../navigation/useComingBack.ts';
import { useKept } from '../navigation/useKept.ts';
import { changesAreMade, doubts } from './change.ts';
import { type Data, type DataOptions, useData } from './useData.ts';

type HeldOptions = Pick<DataOptions, 'inputs' | 'keep'>;

interface Held<T> extends Signal<T | undefined>, Pick<Data<T>, 'refresh'> {}

/**
 * What the back end holds, as far as this screen knows: as it has answered, and as it has agreed to since. Another
 * phone may change it too, so it is asked for again when the shopper comes back.
 */
export function useHeld<T>(ask: () => Promise<T>, { inputs, keep }: HeldOptions = {}): Held<T> {
  const held = useKept<T | undefined>(keep, undefined);
  // Whoever comes back has something to look at.
  const isOptional = held.peek() !== undefined;
  const findOut = async () => {
    doubts.value;
    await changesAreMade();
    return { before: held.peek(), latest: await ask() };
  };
  const answer = useData(findOut, { inputs, isOptional });
  useSignalEffect(() => {
    if (!answer.value) return;
    const { before, latest } = answer.value;
    // What the back end has agreed to while the answer was on its way is newer.
    if (held.peek() === before) held.value = latest;
  });
  useComingBack(() => answer.value && answer.refresh());
  return Object.assign(held, { refresh: answer.refresh });
}
