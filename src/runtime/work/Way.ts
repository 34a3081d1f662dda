/** How many milliseconds work may hold a way before it counts as lost. */
const patience = 1000;

/**
 * Where work leads, such as to a screen. It opens nothing by itself: `run.ts` takes it, if the shopper is still where
 * the work began.
 */
export class Way {
  /** Ways with equal aims lead to the same. */
  readonly aim: unknown;
  readonly #take: () => unknown;

  #isHeard = false;

  constructor(aim: unknown, take: () => unknown) {
    this.aim = aim;
    this.#take = take;
    const made = new Error('This way leads nowhere: it was not returned');
    setTimeout(() => this.#isHeard || console.error(made), patience);
  }

  /** `run.ts` has got it, and takes it or drops it. */
  hear(): void {
    this.#isHeard = true;
  }

  take(): unknown {
    return this.#take();
  }
}

/** The answer of work that may lead on, or may end where it began. */
export type Onward = Way | undefined | Promise<Way | undefined>;
