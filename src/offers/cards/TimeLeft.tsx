/*
 * Shows the time left until a given moment as a clock text, held in a signal that an interval
 * rewrites every second until the moment has passed or the component goes.
 */
import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import './timeLeft.css';

const t = texts({ 'pl-PL': { left: ' do końca' }, 'en-001': { left: ' left' } });

/**
 * Rounds down: 9.8 seconds show as "09".
 */
const digits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** "05:09:03" */
export const clockText = (milliseconds: number): string =>
  [milliseconds / 3_600_000, (milliseconds / 60_000) % 60, (milliseconds / 1000) % 60].map(digits).join(':');

/**
 * A tick after the end gives "00:00:00", not a negative time.
 */
const until = (end: number) => clockText(Math.max(0, end - Date.now()));

/** Counts down the hours, minutes and seconds until an offer ends, on its last day. */
export function TimeLeft({ end }: { end: number }) {
  const clock = useSignal(until(end));
  useEffect(() => {
    // The signal keeps its old text when `end` changes, so the new one is written at once and not
    // a second later.
    clock.value = until(end);
    const timer = setInterval(() => {
      clock.value = until(end);
      if (end < Date.now()) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end, clock]);
  return (
    <p class="time-left">
      <b>{clock}</b>
      {t.left}
    </p>
  );
}
