import { hasLeft } from '../../runtime/work/exceptions.ts';
import { report } from '../../runtime/work/failures.ts';
import { background } from '../../runtime/work/run.ts';

interface SyncListener {
  OnSyncStart?(SyncUnit: string): void;
  OnSyncComplete?(SyncUnit: string): void;
  OnSyncError?(SyncUnit: string, ErrorMessage: string): void;
}

const listeners = new Set<SyncListener>();

/** Hears of every unit that runs, until the function is called that it gives back. */
export function onSync(listener: SyncListener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A screen that shows a failure reports it too. When none does, it is reported here. */
export function tellFailure(SyncUnit: string, failure: unknown): void {
  const isShown = !hasLeft(failure) && [...listeners].some(({ OnSyncError }) => OnSyncError);
  if (!isShown) report(failure, `synchronisation of ${SyncUnit}`);
  tell((listener) =>
    hasLeft(failure)
      ? listener.OnSyncComplete?.(SyncUnit)
      : listener.OnSyncError?.(SyncUnit, (failure as Error).message),
  );
}

export function tell(event: (listener: SyncListener) => void): void {
  for (const listener of listeners) background('onSync', () => event(listener));
}
