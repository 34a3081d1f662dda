import { originOf, withoutErrand } from '../taps/errand.ts';
import { isOnShow } from '../taps/whereabouts.ts';
import { OvertakenAnswer } from './exceptions.ts';
import { trace } from './trace.ts';

interface FailureHandlers {
  /** What the shopper waits for has failed, and nobody caught it. */
  uncaught(failure: unknown, isNeeded: boolean): void;
  /** What failed while the shopper was doing something else. */
  unnoticed(failure: unknown, task: string): void;
}

let handlers: FailureHandlers = {
  uncaught: (failure) => trace('failures', 'nobody caught', failure),
  unnoticed: (failure, task) => trace('failures', task, failure),
};

/** Sends every failure that nobody catches to one place. */
export function handleFailures(own: FailureHandlers): void {
  handlers = own;
}

export function watchForFailures(): void {
  addEventListener('error', (event) => {
    if (event.error) failed(event.error);
  });
  addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    // What no tap has begun was asked for by a screen itself, to have something to show.
    failed(event.reason, { isNeeded: originOf(event.reason) === undefined });
  });
}

interface Circumstances {
  /** Where the shopper waited for it; where they began it, when left out. */
  at?: string;
  /** Without it, the screen has nothing to show. */
  isNeeded?: boolean;
}

export function failed(
  failure: unknown,
  { at = originOf(failure), isNeeded = false }: Circumstances = {},
): void {
  if (failure instanceof OvertakenAnswer) return;
  if (at === undefined || isOnShow(at)) handlers.uncaught(failure, isNeeded);
  else handlers.unnoticed(failure, 'for a screen that has been left');
}

/** Does work whose failure must not stop what comes after it: it is reported, and the work counts as done. */
export async function tolerate(task: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (failure) {
    if (!(failure instanceof OvertakenAnswer)) handlers.unnoticed(failure, task);
  }
}

/** Starts work that the shopper did not ask for. Its failure is reported, and never takes a screen away. */
export function background(task: string, work: () => unknown): void {
  void withoutErrand(() => tolerate(task, work));
}

/** Starts background work after the current event, so that nobody waits for it. */
export function later(task: string, work: () => unknown): void {
  setTimeout(() => background(task, work));
}
