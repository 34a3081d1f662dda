import {
  type AsyncComputedSignal,
  type ReadonlySignal,
  useAsyncComputed,
  useComputed,
  useSignal,
  useSignalEffect,
} from '@preact/signals';
import { useContext, useLayoutEffect, useRef } from 'preact/hooks';
import { liveQuery } from '../database/liveQuery.ts';
import { OwnPlace } from '../navigation/OwnPlace.ts';
import { useComingBack } from '../navigation/useComingBack.ts';
import { useKept } from '../navigation/useKept.ts';
import { CommunicationException } from '../work/exceptions.ts';
import { background, forPlace } from '../work/run.ts';
import { isOnShow } from '../work/whereabouts.ts';
import { useWaiting } from './waiting.ts';

type Course = Pick<AsyncComputedSignal<unknown>, 'pending' | 'settled' | 'failed' | 'error'>;

export interface Data<T> extends ReadonlySignal<T | undefined>, Course {
  /** Asks again. The last answer stays until the new one is there. */
  refresh(): void;
  /** The same for a tap: it ends with the answer, and the shopper is told what has failed again. */
  tryAgain(): Promise<void>;
}

export interface DataOptions {
  /** The screen has something to show without it: a failure is only reported. */
  isOptional?: boolean;
  /**
   * The shopper searches. What was found for another word never stands under theirs, and in its place the screen
   * says that a search has failed.
   */
  isSearch?: boolean;
  /** What the question depends on beside signals and tables, such as inputs of the component. */
  inputs?: readonly unknown[];
  /**
   * Names the answer on its screen. Whoever comes back finds it at once, and without a connection too, until there is a new
   * one.
   */
  keep?: string;
}

const pause = 5_000;

/**
 * What a component shows of the database or the back end, as a signal: asked for when the component
 * appears, again when a signal, a table or an input that it reads has changed, and never answered into a
 * component that has gone. It notices only what `ask` reads before its first `await`: a table that is read later has to
 * `follow()` before, or to count `forNow`.
 */
export function useData<T>(ask: () => Promise<T>, options: DataOptions = {}): Data<T> {
  const { isOptional = false, isSearch = false, inputs = [], keep } = options;
  const at = useContext(OwnPlace);
  const asked = useSignal(0);
  const refresh = () => {
    // Whoever calls it in an effect must not be called by it again.
    asked.value = asked.peek() + 1;
  };
  // It stands above the question itself, so that the first one is not asked twice.
  useLayoutEffect(refresh, inputs);
  const runs = useRef(0);
  const latest = useAsyncComputed(
    () => {
      runs.current++;
      asked.value;
      return liveQuery(ask);
    },
    { throwOnError: false },
  );
  const { pending, settled, failed, error } = latest;
  const tryAgain = async () => {
    refresh();
    await latest.settlement;
    if (failed.peek()) throw error.peek();
  };
  const kept = useKept<T | undefined>(keep, undefined);
  useSignalEffect(() => {
    if (keep && settled.value && !failed.value) kept.value = latest.value;
  });
  const data = useComputed(() => {
    const isOutdated = isSearch && (pending.value || failed.value);
    // What was kept answers the first question of this visit.
    const before = isSearch && runs.current > 1 ? undefined : kept.value;
    return (isOutdated ? undefined : latest.value) ?? before;
  });
  useWaiting(at, () => !isOptional && pending.value && (data.value === undefined || failed.value));
  useSignalEffect(() => {
    if (!failed.value) return;
    const failure = error.value;
    const isTold = isOptional || (isSearch && failure instanceof CommunicationException);
    // Whoever comes back from another app asks again.
    const isAway = document.visibilityState === 'hidden';
    // What the screen shows already is better than none.
    if (isTold || isAway || data.peek() !== undefined) background('useData', () => Promise.reject(failure));
    else void forPlace(at, () => Promise.reject(failure), true);
  });
  // What the screen shows may have changed: it is asked for until there is an answer.
  useSignalEffect(() => {
    if (pending.value || !failed.value || data.value === undefined) return;
    const timer = setInterval(() => navigator.onLine && isOnShow(at) && refresh(), pause);
    return () => clearInterval(timer);
  });
  // What has not come gets another chance.
  useComingBack(() => failed.peek() && data.peek() === undefined && refresh());
  return Object.assign(data, { pending, settled, failed, error, refresh, tryAgain });
}
