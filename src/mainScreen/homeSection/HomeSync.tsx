import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';
import { VQM_Error } from './homeCalls.ts';

const OnSyncError = (SyncUnit: string, ErrorMessage: string) => {
  // Without a connection nobody expects anything new.
  if (isOnline.peek()) complain(SyncUnit);
  const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
  background('VQM_Error', () => VQM_Error({ ModuleName: 'Zivrana', Message, Details: ErrorMessage }));
};

/** Tells of units that have failed. It draws nothing. */
export function HomeSync() {
  // What was told here concerns nobody on another screen.
  useEffect(() => takeBackEveryComplaint, []);
  return <OfflineDataSyncEvents OnSyncComplete={takeBackComplaint} OnSyncError={OnSyncError} />;
}
