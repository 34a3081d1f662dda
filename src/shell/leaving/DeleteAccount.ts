import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import { Trace_InitCloudMessaging, Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { DeleteVQMCustomer } from './leavingCalls.ts';

/** Deletes the account, and with it everything on this phone. A refusal leaves all in place, and says why. */
export async function DeleteAccount(): Promise<{ Deleted: boolean; refusal: string }> {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Delete account' });
  await tolerate('Trace_UnregisterCloudMessaging', Trace_UnregisterCloudMessaging);
  let Deleted = false;
  try {
    const { Error: refusal } = await DeleteVQMCustomer();
    Deleted = !refusal;
    if (refusal) return { Deleted, refusal };
  } finally {
    // Who stays a customer goes on getting messages.
    if (!Deleted) background('Trace_InitCloudMessaging', Trace_InitCloudMessaging);
  }
  await ClearLocalData();
  return { Deleted, refusal: '' };
}
