import type { ComponentChildren } from 'preact';
import { useData } from '../../runtime/calls/useData.ts';

/** What stands in the place of an empty list. */
export interface StandIns {
  /** Placeholders: the list is on its way to the phone. */
  IsSyncrhnisationInProgress?: boolean;
  notice?: ComponentChildren;
}

/**
 * What a list has read, and what stands there when that is nothing. Both change at once: else the list would be gone
 * for a moment between its placeholders and its rows.
 */
export function useStripData<T>(read: () => Promise<T>, standIns: StandIns) {
  const { IsSyncrhnisationInProgress: isAwaited, notice } = standIns;
  const inputs = [isAwaited, Boolean(notice)];
  const answer = useData(async () => ({ value: await read(), standIns: { isAwaited, notice } }), { inputs });
  return answer.value ?? { value: undefined, standIns: { isAwaited, notice } };
}
