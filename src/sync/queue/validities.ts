import { type Signal, signal } from '@preact/signals-core';
import { signedInUser } from '../../runtime/calls/session.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { addSeconds, isWithin, noDateTime, now } from '../../runtime/values/dateTime.ts';
import { byName, lastRuns, type ValidityName, validityNames, Zivrana_Sync } from '../Zivrana_Sync.ts';

/** Until when what a unit has brought counts as fresh. */
class Validity {
  readonly #lastRun: Signal<string>;
  readonly #seconds: Signal<number>;
  /** Counts what outdates the answers that are on their way. */
  #overtakings = 0;
  /** It has texts, which a new language outdates. */
  isInLanguage = false;
  /** The customer whose last try has failed. */
  readonly #failedFor = signal(0);

  constructor(lastRun: Signal<string>, seconds: Signal<number>) {
    this.#lastRun = lastRun;
    this.#seconds = seconds;
  }

  get hasEnded(): boolean {
    return !isWithin(this.#seconds.peek(), this.#lastRun.peek());
  }

  /** It was fetched at least once. */
  get hasCome(): boolean {
    return this.#lastRun.value !== noDateTime;
  }

  /** It was fetched today, or is still fresh. The offers of an earlier day may all be over. */
  get holdsToday(): boolean {
    return this.#lastRun.value >= currentDay.value || !this.hasEnded;
  }

  get hasFailed(): boolean {
    return this.#failedFor.value === signedInUser.value;
  }

  renew(seconds: number): void {
    this.#lastRun.value = now();
    this.#seconds.value = seconds;
    this.#failedFor.value = 0;
  }

  fail(user: number): void {
    this.#failedFor.value = user;
  }

  /** The unit asks again at its next run. Its rows stay until then. */
  end(): void {
    this.#seconds.value = 0;
  }

  /** An answer that is on its way is out of date. */
  overtake(): void {
    this.#overtakings++;
  }

  /** For what is asked now: gives the question whether its answer is still up to date. */
  watch(): () => boolean {
    const overtakings = this.#overtakings;
    return () => this.#overtakings === overtakings;
  }

  /** Both. */
  reset(): void {
    this.overtake();
    this.end();
  }

  /** Like `reset`, and the rows count as those of yesterday. */
  outdate(): void {
    this.reset();
    if (this.hasCome) this.#lastRun.value = addSeconds(this.#lastRun.peek(), -24 * 3600);
  }

  /** Like `reset`, and the rows count as never fetched. */
  forget(): void {
    this.reset();
    this.#lastRun.value = noDateTime;
  }
}

/** By the names that the seconds have in the back end's answers. */
export const validities = byName(
  validityNames,
  (name) => new Validity(Zivrana_Sync[lastRuns[name]], Zivrana_Sync[name]),
);

export function resetValidity(...names: ValidityName[]): void {
  for (const name of names) validities[name].reset();
}

export const resetEveryValidity = () => resetValidity(...validityNames);
