import { useEffect } from 'preact/hooks';
import { background } from './run.ts';

/**
 * Does work that a component needs beside its data, when it appears and whenever an input has changed. The signal
 * `left` is aborted when the component goes, or before the next run.
 */
export function useWork(
  task: string,
  work: (left: AbortSignal) => unknown,
  inputs: readonly unknown[] = [],
): void {
  useEffect(() => {
    const left = new AbortController();
    background(task, () => work(left.signal));
    return () => left.abort();
  }, inputs);
}
