import { type AsyncComputedSignal, useAsyncComputed, useSignal, useSignalEffect } from '@preact/signals';
import { background, failed } from './failures.ts';

interface Data<T> extends AsyncComputedSignal<T> {
  /** Asks again. The last answer stays until the new one is there. */
  refresh(): void;
}

interface DataOptions {
  /** The screen has something to show without it: a failure is only reported. */
  isOptional?: boolean;
}

/**
 * What a component shows of the database or the back end, as a signal: asked for when the component
 * appears, again when a signal or a table that it reads has changed, and never answered into a component
 * that has gone.
 */
export function useData<T>(ask: () => Promise<T>, { isOptional = false }: DataOptions = {}): Data<T> {
  const asked = useSignal(0);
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
  return Object.assign(data, { refresh: () => void asked.value++ });
}
