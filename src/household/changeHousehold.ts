import { changeHeld } from '../runtime/calls/useHeld.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';

/** Changes the household. Where only the answer was lost, the household itself tells whether it has changed. */
export async function changeHousehold(
  change: () => Promise<unknown>,
  hasChanged: () => Promise<boolean>,
): Promise<void> {
  try {
    await changeHeld(change);
  } catch (failure) {
    if (!(failure instanceof CommunicationException && (await hasChanged()))) throw failure;
  }
}
