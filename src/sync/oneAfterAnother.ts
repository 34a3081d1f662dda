import { isSignedIn } from '../runtime/calls/session.ts';
import { report } from '../runtime/work/failures.ts';

/** Runs every step, also after one has failed. The first failure goes to the caller. */
export async function oneAfterAnother(...steps: (() => Promise<unknown>)[]): Promise<void> {
  const failures: unknown[] = [];
  // The answer to the step before may have signed the customer out.
  for (const step of steps) if (isSignedIn()) await step().catch((failure) => failures.push(failure));
  const [first, ...others] = failures;
  for (const failure of others) report(failure, 'synchronisation');
  if (first) throw first;
}
