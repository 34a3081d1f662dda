import { type Signal, signal } from '@preact/signals-core';
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { hasLeft, UserException } from '../../runtime/work/exceptions.ts';

interface SyncProcedure<Input> {
  /** True while it runs, so that it does not start a second time. */
  semaphore?: Signal<boolean>;
  /** True while it runs, for the screens that show it. */
  inProgress?: Signal<boolean>;
  /** Runs only while this part of the app is switched on. */
  toggle?: FeatureToggle;
  run(input: Input): Promise<unknown>;
}

/** A unit as the queue and the sequences run it. When it fails, the exception has the text that a screen shows. */
export function syncProcedure<Input = void>({
  semaphore = signal(false),
  inProgress = signal(false),
  toggle,
  run,
}: SyncProcedure<Input>): (input: Input) => Promise<void> {
  let runsFor = 0;
  return async (input) => {
    const customer = signedInUser.peek();
    // The run of a former customer may still wait for its answer, which must not hold up the next one.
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
