import { useEffect, useRef } from 'preact/hooks';

type Start = (tick: () => void, milliseconds: number) => ReturnType<typeof setTimeout>;

const useTimer = (start: Start, callback: () => void, milliseconds: number) => {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => {
    const timer = start(() => latest.current(), milliseconds);
    return () => clearTimeout(timer);
  }, [start, milliseconds]);
};

/** Calls back once, unless the component has gone by then. */
export const useTimeout = (callback: () => void, milliseconds: number) =>
  useTimer(setTimeout, callback, milliseconds);

/** Calls back again and again, as long as the component is there. */
export const useInterval = (callback: () => void, milliseconds: number) =>
  useTimer(setInterval, callback, milliseconds);

const longestPause = 300_000;

/**
 * How many milliseconds to wait before asking by oneself again, after so many tries in vain. The pause grows, and each
 * phone makes its own: else all of them together would keep a back end down that is just recovering.
 */
export const growingPause = (tries: number) =>
  Math.min(5_000 * 1.5 ** tries, longestPause) * (0.5 + Math.random());
