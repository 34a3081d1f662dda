import { type Signal, signal } from '@preact/signals-core';
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { hasLeft, UserException } from '../../runtime/work/exceptions.ts';

interface SyncProcedure<Input> {
  /** Up while it runs: it is not started a second time. */
  semaphore?: Signal<boolean>;
  /** What the screens show as being fetched. It goes down at the end, also after a failure. */
  inProgress?: Signal<boolean>;
  /** Runs only while this part of the app is switched on. */
  toggle?: FeatureToggle;
  run(input: Input): Promise<unknown>;
}

/** What the queue and the sequences start. Its failure carries the text for whoever shows it. */
export function syncProcedure<Input = void>({
  semaphore = signal(false),
  inProgress = signal(false),
  toggle,
  run,
}: SyncProcedure<Input>): (input: Input) => Promise<void> {
  let runsFor = 0;
  return async (input) => {
    const customer = signedInUser.peek();
    // A run for somebody who has left may wait for its answer yet: it must not hold up the next customer.
    if (semaphore.peek() && runsFor === customer) return;
    runsFor = customer;
    semaphore.value = true;
    inProgress.value = true;
    try {
      if (!toggle || GetLocalFeatureToggleValue(toggle)) await run(input);
    } catch (failure) {
      if (hasLeft(failure)) throw failure;
      throw new UserException('Zivrana.CustomerError', (failure as Error).message, { cause: failure });
    } finally {
      if (runsFor === customer) {
        semaphore.value = false;
        inProgress.value = false;
      }
    }
  };
}
