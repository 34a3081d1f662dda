import { OvertakenAnswer } from './exceptions.ts';
import { trace } from './trace.ts';

interface FailureHandlers {
  /** What a shopper's doing ended in, and nobody caught. */
  uncaught(failure: unknown): void;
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
    failed(event.reason);
  });
}

export function failed(failure: unknown): void {
  if (!(failure instanceof OvertakenAnswer)) handlers.uncaught(failure);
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
  void tolerate(task, work);
}

/** Starts background work after the current event, so that nobody waits for it. */
export function later(task: string, work: () => unknown): void {
  setTimeout(() => background(task, work));
}
