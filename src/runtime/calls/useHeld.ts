import { type Signal, signal, useSignal, useSignalEffect } from '@preact/signals';
import { useComingBack } from '../navigation/useComingBack.ts';
import { LostAnswer } from '../work/exceptions.ts';
import { turns } from '../work/turns.ts';
import { type Data, useData } from './useData.ts';

const inTurn = turns();
/** Rises when the back end may have made a change of which the phone knows nothing. */
const doubts = signal(0);
const doubt = () => {
  doubts.value++;
};

/**
 * Changes what the back end holds: one thing after the other, also when their screen has been left meanwhile. After a
 * failure, whatever is on show of it is asked for again, and once more when the back end was only late.
 */
export async function changeHeld<T>(change: () => Promise<T>): Promise<T> {
  try {
    return await inTurn(change);
  } catch (failure) {
    doubt();
    if (failure instanceof LostAnswer) void failure.end.then(doubt, doubt);
    throw failure;
  }
}

interface Held<T> extends Signal<T | undefined>, Pick<Data<T>, 'refresh'> {}

/**
 * What the back end holds, as far as this screen knows: as it has answered, and as it has agreed to since. Another
 * phone may change it too, so it is asked for again when the shopper comes back.
 */
export function useHeld<T>(ask: () => Promise<T>, inputs: readonly unknown[] = []): Held<T> {
  const held = useSignal<T>();
  const findOut = async () => {
    doubts.value;
    // A screen that is opened anew would show what held before the change, and go on doing so.
    await inTurn(async () => {});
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
