import { hasLeft } from '../../runtime/work/exceptions.ts';
import { report } from '../../runtime/work/failures.ts';
import { background } from '../../runtime/work/run.ts';

interface SyncListener {
  OnSyncStart?(SyncUnit: string): void;
  OnSyncComplete?(SyncUnit: string): void;
  OnSyncError?(SyncUnit: string, ErrorMessage: string): void;
}

const listeners = new Set<SyncListener>();

/** Hears of every unit that runs, whoever has queued it; the answer ends it. */
export function onSync(listener: SyncListener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A failure is reported by the screen that shows it; by the runtime when none does. */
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
