import { computed, signal } from '@preact/signals-core';
import { OvertakenAnswer } from './exceptions.ts';

/**
 * Runs one piece of work, and drops others that are asked for meanwhile. It is for work that can begin in several
 * ways: a button alone takes no second tap while it is at work.
 */
export class OneAtATime {
  readonly #running = signal<AbortController>();
  readonly isRunning = computed(() => this.#running.value !== undefined);

  /** The signal tells the work that the shopper has gone on: it looks at it after every answer. */
  async run<T>(work: (left: AbortSignal) => Promise<T>): Promise<T | undefined> {
    if (this.#running.peek()) return undefined;
    const own = new AbortController();
    this.#running.value = own;
    try {
      return await work(own.signal);
    } finally {
      if (this.#running.peek() === own) this.#running.value = undefined;
    }
  }

  /** The shopper has gone on: what comes of the work from here on leads nowhere. */
  stop(): void {
    this.#running.peek()?.abort(new OvertakenAnswer('the shopper has gone on'));
    this.#running.value = undefined;
  }
}
