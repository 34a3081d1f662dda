import { logTap } from '../../common/analytics/logTap.ts';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { addSeconds, NullDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime } from '../../runtime/values/fields.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { Trace_InitCloudMessaging, Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { beginAnew } from './beginAnew.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { DeleteVQMCustomer } from './leavingCalls.ts';

const { AskedOn } = clientVariables('Deletion', {
  /** When the back end was asked to delete the customer, as long as it has not answered. */
  AskedOn: ofCustomer(dateTime()),
});

/**
 * Has the back end delete the customer, deletes everything on this phone with it, and begins again where one signs in.
 * A refusal leaves all in place, and says why.
 */
export async function deleteCustomer(ask: typeof DeleteVQMCustomer): Promise<Way | undefined> {
  // First of all: the back end takes it from a customer only.
  await tolerate('Trace_UnregisterCloudMessaging', Trace_UnregisterCloudMessaging);
  let Deleted = false;
  AskedOn.value = now();
  try {
    const { Error: refusal } = await ask();
    AskedOn.value = NullDateTime;
    Deleted = !refusal;
    if (refusal) return say(refusal, FeedbackMessage_Type.Error);
  } finally {
    // Who stays a customer goes on getting messages.
    if (!Deleted) background('Trace_InitCloudMessaging', Trace_InitCloudMessaging);
  }
  await ClearLocalData();
  await beginAnew();
  return undefined;
}

const aDay = 24 * 60 * 60;

/** A session that has ended soon after an unanswered deletion has ended with the account, and the card is dead. */
export async function finishDeletion(): Promise<void> {
  if (now() > addSeconds(AskedOn.peek(), aDay)) return;
  await ClearLocalData();
  await beginAnew();
}

export function DeleteAccount() {
  logTap('Delete account');
  return deleteCustomer(DeleteVQMCustomer);
}
