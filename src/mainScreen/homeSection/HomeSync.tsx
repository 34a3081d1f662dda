import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';
import { VQM_Error } from './homeCalls.ts';

const onSyncError = (SyncUnit: string, ErrorMessage: string) => {
  // Without a connection the customer expects no news.
  if (isOnline.peek()) complain(SyncUnit);
  const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
  background('VQM_Error', () => VQM_Error({ ModuleName: 'Zivrana', Message, Details: ErrorMessage }));
};

/** Says so when a unit of the synchronisation has failed. It draws nothing. */
export function HomeSync() {
  // The message does not matter on other screens.
  useEffect(() => takeBackEveryComplaint, []);
  return <OfflineDataSyncEvents OnSyncComplete={takeBackComplaint} OnSyncError={onSyncError} />;
}
