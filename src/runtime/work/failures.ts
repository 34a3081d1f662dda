import { OvertakenAnswer } from './exceptions.ts';
import type { Way } from './Way.ts';

interface FailureHandlers {
  /** The shopper waits for what has failed. The answer may lead to a screen that says so. */
  uncaught(failure: unknown, isNeeded: boolean): Way | undefined;
  /** Something has failed for which the shopper does not wait. */
  unnoticed(failure: unknown, task: string): void;
}

let handlers: FailureHandlers = { uncaught: () => undefined, unnoticed: () => {} };

/** Sets what the app does with failures that no code has caught. */
export function handleFailures(own: FailureHandlers): void {
  handlers = own;
}

/** Tells the shopper that something has failed for which they wait. */
export function explain(failure: unknown, isNeeded: boolean): Way | undefined {
  console.error(failure);
  return handlers.uncaught(failure, isNeeded);
}

/** Reports a failure without telling the shopper. An answer that is no longer wanted is none. */
export function report(failure: unknown, task: string): void {
  if (failure instanceof OvertakenAnswer) return;
  console.error(`[${task}]`, failure);
  handlers.unnoticed(failure, task);
}

/** Reports failures that belong to no work of the app, such as a promise of a library. */
export function watchForFailures(): void {
  addEventListener('error', (event) => {
    if (event.error) report(event.error, 'uncaught');
  });
  addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    report(event.reason, 'unhandled');
  });
}
