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
import { growingPause } from '../work/timers.ts';
import { isOnShow } from '../work/whereabouts.ts';
import { useWaiting } from './waiting.ts';

type Course = Pick<AsyncComputedSignal<unknown>, 'pending' | 'settled' | 'failed' | 'error'>;

export interface Data<T> extends ReadonlySignal<T | undefined>, Course {
  /** Asks again. The last answer stays until the new one is there. */
  refresh(): void;
  /** The same for a button: it ends with the answer, and tells the shopper when it has failed again. */
  tryAgain(): Promise<void>;
}

export interface DataOptions {
  /** The screen has something to show without it: a failure is only reported. */
  isOptional?: boolean;
  /**
   * For a search: results of an earlier word are never shown, and the screen itself says that the search has failed.
   */
  isSearch?: boolean;
  /** What the question depends on beside signals and tables, such as props of the component. */
  inputs?: readonly unknown[];
  /**
   * A name under which the answer is kept. A shopper who comes back sees it until there is a new one, also without a
   * connection.
   */
  keep?: string;
}

/**
 * What a component shows of the database or the back end, as a signal. It is asked for when the component appears,
 * and again when a signal, a table or an input that `ask` reads has changed. Only what `ask` reads before its first
 * `await` counts: call `follow()` for a table that is read later, or read it `forNow`.
 */
export function useData<T>(ask: () => Promise<T>, options: DataOptions = {}): Data<T> {
  const { isOptional = false, isSearch = false, inputs = [], keep } = options;
  const at = useContext(OwnPlace);
  const asked = useSignal(0);
  const refresh = () => {
    // Read without following it: else an effect that calls `refresh` would run again for that.
    asked.value = asked.peek() + 1;
  };
  // It stands before the question, so that the first one is not asked twice.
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
    // The kept answer stands in for the first one of this visit.
    const before = isSearch && runs.current > 1 ? undefined : kept.value;
    const found = isOutdated ? undefined : latest.value;
    // `null` is an answer too, such as "the phone does not tell its position".
    return found === undefined ? before : found;
  });
  const answer = Object.assign(data, { pending, settled, failed, error, refresh, tryAgain });
  useWaiting(at, () => {
    if (isOptional || (data.value !== undefined && !failed.value)) return undefined;
    return pending.value ? 'awaited' : 'missing';
  });
  useFailure(at, answer, options);
  useRetries(at, answer);
  return answer;
}

/** Leads to the error screen after a failure, if the screen has nothing else to show. */
function useFailure(at: string, data: Data<unknown>, { isOptional, isSearch }: DataOptions): void {
  useSignalEffect(() => {
    if (!data.failed.value) return;
    const failure = data.error.value;
    const isShownInPlace = isSearch && failure instanceof CommunicationException;
    // It is asked again when the shopper comes back from the other app.
    const isAway = document.visibilityState === 'hidden';
    const fail = () => Promise.reject(failure);
    if (isOptional || isShownInPlace || isAway || data.peek() !== undefined) background('useData', fail);
    else void forPlace(at, fail, true);
  });
}

/** Asks again after a failure: after growing pauses while an older answer is on show, else when the shopper comes back. */
function useRetries(at: string, data: Data<unknown>): void {
  const { pending, failed, refresh } = data;
  const tries = useRef(0);
  useSignalEffect(() => {
    if (pending.value) return;
    if (!failed.value) tries.current = 0;
    if (!failed.value || data.value === undefined) return;
    const timer = setInterval(
      () => navigator.onLine && isOnShow(at) && refresh(),
      growingPause(tries.current++),
    );
    return () => clearInterval(timer);
  });
  useComingBack(() => failed.peek() && data.peek() === undefined && refresh());
}
