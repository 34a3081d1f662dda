import { useEffect } from 'preact/hooks';
import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';
import { VQM_Error } from './homeCalls.ts';

/** A back end that has not taken the last report gets no other one until it answers again. */
let isUnheard = false;

const onSyncError = (SyncUnit: string, ErrorMessage: string) => {
  // Without a connection the customer expects no news.
  if (isOnline.peek()) complain(SyncUnit);
  const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
  if (isUnheard) return;
  isUnheard = true;
  background('VQM_Error', async () => {
    await VQM_Error({ ModuleName: 'Zivrana', Message, Details: ErrorMessage });
    isUnheard = false;
  });
};

const onSyncComplete = (SyncUnit: string) => {
  isUnheard = false;
  takeBackComplaint(SyncUnit);
};

/** Says so when a unit of the synchronisation has failed. It draws nothing. */
export function HomeSync() {
  // The message does not matter on other screens.
  useEffect(() => takeBackEveryComplaint, []);
  return <OfflineDataSyncEvents OnSyncComplete={onSyncComplete} OnSyncError={onSyncError} />;
}
