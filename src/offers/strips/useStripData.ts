import type { ComponentChildren } from 'preact';
import { useData } from '../../runtime/calls/useData.ts';

/** What is shown in place of an empty list. */
export interface StandIns {
  /** The list is on its way to the phone, so there are placeholders. */
  IsSyncrhnisationInProgress?: boolean;
  notice?: ComponentChildren;
}

/**
 * Reads the rows of a list, together with what is shown when there are none. If the two changed one after the other, the
 * list would be gone for a moment between its placeholders and its rows.
 */
export function useStripData<T>(read: () => Promise<T>, standIns: StandIns) {
  const { IsSyncrhnisationInProgress: isAwaited, notice } = standIns;
  const inputs = [isAwaited, Boolean(notice)];
  const answer = useData(async () => ({ value: await read(), standIns: { isAwaited, notice } }), { inputs });
  return answer.value ?? { value: undefined, standIns: { isAwaited, notice } };
}
