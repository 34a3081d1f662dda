import { type AsyncComputedSignal, useAsyncComputed, useSignal, useSignalEffect } from '@preact/signals';
import { useLayoutEffect } from 'preact/hooks';
import { background, failed } from '../work/failures.ts';

interface Data<T> extends AsyncComputedSignal<T> {
  /** Asks again. The last answer stays until the new one is there. */
  refresh(): void;
}

interface DataOptions {
  /** The screen has something to show without it: a failure is only reported. */
  isOptional?: boolean;
  /** What the question depends on beside signals and tables, such as inputs of the component. */
  inputs?: readonly unknown[];
}

/**
 * What a component shows of the database or the back end, as a signal: asked for when the component
 * appears, again when a signal, a table or an input that it reads has changed, and never answered into a
 * component that has gone.
 */
export function useData<T>(ask: () => Promise<T>, options: DataOptions = {}): Data<T> {
  const { isOptional = false, inputs = [] } = options;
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
  useSignalEffect(() => {
    if (!data.failed.value) return;
    const failure = data.error.value;
    if (isOptional) background('useData', () => Promise.reject(failure));
    else failed(failure);
  });
  return Object.assign(data, { refresh });
}
