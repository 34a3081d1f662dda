const patience = 1000;

/**
 * Where work leads: its answer to whoever runs it. It opens nothing by itself. Whoever runs the work takes it, as
 * long as the shopper is still where the work began.
 */
export class Way {
  /** Ways with equal aims lead to the same. */
  readonly aim: unknown;
  readonly #take: () => unknown;

  #isHeard = false;

  constructor(aim: unknown, take: () => unknown) {
    this.aim = aim;
    this.#take = take;
    const made = new Error('Nobody has heard of this way: it was not returned');
    setTimeout(() => this.#isHeard || console.error(made), patience);
  }

  /** Whoever runs the work knows of it, and takes it or drops it. */
  hear(): void {
    this.#isHeard = true;
  }

  take(): unknown {
    return this.#take();
  }
}

/** The answer of work that may lead on, or may end where it began. */
export type Onward = Way | undefined | Promise<Way | undefined>;
