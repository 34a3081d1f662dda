import { isSignedIn } from '../../runtime/calls/session.ts';
import { hasLeft } from '../../runtime/work/exceptions.ts';
import { tolerate } from '../../runtime/work/failures.ts';
import { Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { GetLogoutEvent, LogoutUser } from './leavingCalls.ts';

/** Tells the back end that the customer is leaving, when there is one. */
export async function NoticeLogoutEvent(): Promise<void> {
  if (isSignedIn()) await GetLogoutEvent();
}

/** Whose session has run out leaves all the same, and takes everything along. */
function unlessLeft(failure: unknown): void {
  if (!hasLeft(failure)) throw failure;
}

/** Ends the customer's presence on this phone. The caller shows the welcome section afterwards. */
export async function DoLogout(DisableLogOurEvenrt = false): Promise<void> {
  if (!DisableLogOurEvenrt) await NoticeLogoutEvent().catch(unlessLeft);
  await Trace_UnregisterCloudMessaging();
  await ClearLocalData();
  // The phone has forgotten the customer already, whatever becomes of this call.
  await tolerate('LogoutUser', LogoutUser);
}
