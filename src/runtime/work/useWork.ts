import { useEffect } from 'preact/hooks';
import { background } from './run.ts';

/**
 * Does what a component needs beside its data, when it appears and whenever an input has changed. The work asks its signal
 * after every answer whether anybody still waits for it, and listens to it for what has to end then.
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
