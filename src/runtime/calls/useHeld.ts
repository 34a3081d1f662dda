import { type Signal, useSignalEffect } from '@preact/signals';
import { useComingBack } from '../navigation/useComingBack.ts';
import { useKept } from '../navigation/useKept.ts';
import { changesAreMade, doubts } from './change.ts';
import { type Data, type DataOptions, useData } from './useData.ts';

type HeldOptions = Pick<DataOptions, 'inputs' | 'keep'>;

interface Held<T> extends Signal<T | undefined>, Pick<Data<T>, 'refresh'> {}

/**
 * Something that the back end alone keeps, such as a consent: its last answer, or what a `change` has given since.
 * Another phone may change it too, so it is asked for again when the shopper comes back.
 */
export function useHeld<T>(ask: () => Promise<T>, { inputs, keep }: HeldOptions = {}): Held<T> {
  const held = useKept<T | undefined>(keep, undefined);
  // With a kept answer, there is something to show.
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
    // A change that was made while the answer was on its way is newer.
    if (held.peek() === before) held.value = latest;
  });
  useComingBack(() => answer.value && answer.refresh());
  return Object.assign(held, { refresh: answer.refresh });
}
