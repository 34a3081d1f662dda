import { useEffect, useRef } from 'preact/hooks';
import { onSync } from './queue/syncListeners.ts';

interface Events {
  OnSyncStart?(SyncUnit: string): void;
  OnSyncComplete?(SyncUnit: string): void;
  /** Without it the screen shows no failures, and the runtime reports them. */
  OnSyncError?(SyncUnit: string, ErrorMessage: string): void;
}

/** Tells its screen which data is being fetched, for as long as the screen stands. It draws nothing. */
export function OfflineDataSyncEvents(events: Events) {
  const latest = useRef(events);
  latest.current = events;
  const tellsErrors = events.OnSyncError !== undefined;
  useEffect(
    () =>
      onSync({
        OnSyncStart: (SyncUnit) => latest.current.OnSyncStart?.(SyncUnit),
        OnSyncComplete: (SyncUnit) => latest.current.OnSyncComplete?.(SyncUnit),
        OnSyncError: tellsErrors ? (...error) => latest.current.OnSyncError?.(...error) : undefined,
      }),
    [tellsErrors],
  );
  return null;
}
