import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { Trace_InitCloudMessaging, Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { DeleteVQMCustomer } from './leavingCalls.ts';

/** Deletes the account, and with it everything on this phone. A refusal leaves all in place, and says why. */
export async function DeleteAccount(): Promise<{ Deleted: boolean; refusal: string }> {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Delete account' });
  await Trace_UnregisterCloudMessaging();
  const { Error: refusal } = await DeleteVQMCustomer();
  if (refusal) {
    // Who stays a customer goes on getting messages.
    await Trace_InitCloudMessaging();
    return { Deleted: false, refusal };
  }
  await ClearLocalData();
  return { Deleted: true, refusal };
}
