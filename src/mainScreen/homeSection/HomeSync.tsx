import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { growingPause } from '../../runtime/work/timers.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';
import { VQM_Error } from './homeCalls.ts';

/** A back end that has not taken the last reports is not told of every failure: it may be down. */
let unheard = 0;
let nextReport = 0;

const onSyncError = (SyncUnit: string, ErrorMessage: string) => {
  // Without a connection the customer expects no news.
  if (isOnline.peek()) complain(SyncUnit);
  const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
  if (Date.now() < nextReport) return;
  nextReport = Date.now() + growingPause(unheard++);
  background('VQM_Error', async () => {
    await VQM_Error({ ModuleName: 'Zivrana', Message, Details: ErrorMessage });
    nextReport = unheard = 0;
  });
};

/** Says so when a unit of the synchronisation has failed. It draws nothing. */
export function HomeSync() {
  // The message does not matter on other screens.
  useEffect(() => takeBackEveryComplaint, []);
  return <OfflineDataSyncEvents OnSyncComplete={takeBackComplaint} OnSyncError={onSyncError} />;
}
