import { type AsyncComputedSignal, useAsyncComputed, useSignal, useSignalEffect } from '@preact/signals';
import { useContext, useLayoutEffect } from 'preact/hooks';
import { OwnPlace } from '../taps/OwnPlace.ts';
import { useReturn } from '../taps/useReturn.ts';
import { background, failPlace } from '../work/run.ts';
import { useWaiting } from './waiting.ts';

interface Data<T> extends AsyncComputedSignal<T> {
  /** Asks again. The last answer stays until the new one is there. */
  refresh(): void;
}

interface DataOptions {
  /** The screen has something to show without it: a failure is only reported. */
  isOptional?: boolean;
  /** The shopper changes the question, such as a search: each time, they wait for its answer like for the first one. */
  isSearch?: boolean;
  /** What the question depends on beside signals and tables, such as inputs of the component. */
  inputs?: readonly unknown[];
}

/**
 * What a component shows of the database or the back end, as a signal: asked for when the component
 * appears, again when a signal, a table or an input that it reads has changed, and never answered into a
 * component that has gone.
 */
export function useData<T>(ask: () => Promise<T>, options: DataOptions = {}): Data<T> {
  const { isOptional = false, isSearch = false, inputs = [] } = options;
  const at = useContext(OwnPlace);
  const asked = useSignal(0);
  const refresh = () => void asked.value++;
  // It stands above the question itself, so that the first one is not asked twice.
  useLayoutEffect(refresh, inputs);
  const data = useAsyncComputed(
    () => {
      asked.value;
      return ask();
    },
    { throwOnError: false },
  );
  const hasNothing = () => data.value === undefined || data.failed.value;
  useWaiting(at, () => !isOptional && data.pending.value && (isSearch || hasNothing()));
  useSignalEffect(() => {
    if (!data.failed.value) return;
    const failure = data.error.value;
    // What the screen shows already is better than none.
    if (isOptional || data.peek() !== undefined) background('useData', () => Promise.reject(failure));
    else void failPlace(at, failure);
  });
  // What has failed while the shopper was elsewhere gets another chance.
  useReturn(() => !isOptional && data.failed.peek() && data.peek() === undefined && refresh());
  return Object.assign(data, { refresh });
}
