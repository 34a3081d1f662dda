import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import { Trace_InitCloudMessaging, Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { DeleteVQMCustomer } from './leavingCalls.ts';

/**
 * Has the back end delete the customer, and deletes everything on this phone with it. A refusal leaves all in place,
 * and says why.
 */
export async function deleteCustomer(
  ask: typeof DeleteVQMCustomer,
): Promise<{ Deleted: boolean; refusal: string }> {
  // First of all: the back end takes it from a customer only.
  await tolerate('Trace_UnregisterCloudMessaging', Trace_UnregisterCloudMessaging);
  let Deleted = false;
  try {
    const { Error: refusal } = await ask();
    Deleted = !refusal;
    if (refusal) return { Deleted, refusal };
  } finally {
    // Who stays a customer goes on getting messages.
    if (!Deleted) background('Trace_InitCloudMessaging', Trace_InitCloudMessaging);
  }
  await ClearLocalData();
  return { Deleted, refusal: '' };
}

export function DeleteAccount() {
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'Delete account' });
  return deleteCustomer(DeleteVQMCustomer);
}
