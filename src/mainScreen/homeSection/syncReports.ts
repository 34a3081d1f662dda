import { isOnline } from '../../platform/network.ts';
import { background } from '../../runtime/work/run.ts';
import { growingPause } from '../../runtime/work/timers.ts';
import { VQM_Error } from './homeCalls.ts';

/** By unit and reason, until the back end has heard of them: what fails the same way meanwhile is no news. */
const unheard = new Map<string, Parameters<typeof VQM_Error>[0]>();
let isSending = false;
let failures = 0;
let pauseEnds = 0;

/** Tells the back end that a unit of the synchronisation has failed. */
export function reportSyncError(SyncUnit: string, Details: string): void {
  const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
  unheard.set(`${SyncUnit} ${Details}`, { ModuleName: 'Zivrana', Message, Details });
  background('VQM_Error', sendReports);
}

/** Sends what the back end has not heard yet. One that does not take a report is spared for a while: it may be down. */
export async function sendReports(): Promise<void> {
  if (isSending || !isOnline.peek() || Date.now() < pauseEnds) return;
  isSending = true;
  try {
    // Those that come meanwhile follow.
    for (const [key, report] of unheard) {
      await VQM_Error(report);
      unheard.delete(key);
      failures = 0;
    }
  } catch (failure) {
    pauseEnds = Date.now() + growingPause(failures++);
    throw failure;
  } finally {
    isSending = false;
  }
}
