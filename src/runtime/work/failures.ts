import { OvertakenAnswer } from './exceptions.ts';
import type { Way } from './Way.ts';

interface FailureHandlers {
  /** What the shopper waits for has failed, and nobody caught it. It may lead to a screen that says so. */
  uncaught(failure: unknown, isNeeded: boolean): Way | undefined;
  /** What failed while the shopper was doing something else. */
  unnoticed(failure: unknown, task: string): void;
}

let handlers: FailureHandlers = { uncaught: () => undefined, unnoticed: () => {} };

/** Sends every failure that nobody catches to one place. */
export function handleFailures(own: FailureHandlers): void {
  handlers = own;
}

/** Tells the shopper, who waits for what has failed. */
export function explain(failure: unknown, isNeeded: boolean): Way | undefined {
  console.error(failure);
  return handlers.uncaught(failure, isNeeded);
}

/** Tells nobody on the phone. Somebody who has left meanwhile is no failure at all. */
export function report(failure: unknown, task: string): void {
  if (failure instanceof OvertakenAnswer) return;
  console.error(`[${task}]`, failure);
  handlers.unnoticed(failure, task);
}

/** What belongs to no work that the app runs, such as a promise that a library has left alone, is only reported. */
export function watchForFailures(): void {
  addEventListener('error', (event) => {
    if (event.error) report(event.error, 'uncaught');
  });
  addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    report(event.reason, 'unhandled');
  });
}
