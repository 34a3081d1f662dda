import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';
import { reportSyncError, sendReports } from './syncReports.ts';

const onSyncError = (SyncUnit: string, ErrorMessage: string) => {
  // Without a connection the customer expects no news.
  if (isOnline.peek()) complain(SyncUnit);
  reportSyncError(SyncUnit, ErrorMessage);
};

const onSyncComplete = (SyncUnit: string) => {
  takeBackComplaint(SyncUnit);
  background('VQM_Error', sendReports);
};

/** Says so when a unit of the synchronisation has failed. It draws nothing. */
export function HomeSync() {
  // The message does not matter on other screens.
  useEffect(() => takeBackEveryComplaint, []);
  return <OfflineDataSyncEvents OnSyncComplete={onSyncComplete} OnSyncError={onSyncError} />;
}
