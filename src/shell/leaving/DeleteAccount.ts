import { logTap } from '../../common/analytics/logTap.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { mayBeDeleted } from '../../runtime/calls/session.ts';
import { texts } from '../../runtime/values/texts.ts';
import { LostAnswer, NotSignedInException } from '../../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, say, showFeedback, showNews } from '../../runtime/work/feedback.ts';
import { inTime } from '../../runtime/work/inTime.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import { turns } from '../../runtime/work/turns.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { requireConnection } from '../../sync/requireConnection.ts';
import { DataActionGetCustomer } from '../diagnostics/DataActionGetCustomer.ts';
import { Trace_InitCloudMessaging, Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { beginAnew } from './beginAnew.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { DeleteVQMCustomer } from './leavingCalls.ts';

const t = texts({
  'pl-PL': {
    signIn: 'Nic nie zostało usunięte. Najpierw zaloguj się ponownie.',
    deleted: 'Twoje konto w aplikacji zostało usunięte.',
  },
  'en-001': {
    signIn: 'Nothing has been deleted. Please log in again first.',
    deleted: 'Your app account has been deleted.',
  },
});

/**
 * Gives the reason of a refusal.
 *
 * Until the answer is there, and when it is lost, `mayBeDeleted` is true. The only proof of a deletion is that the
 * session has ended, which may have other causes: so any later answer for this customer makes it false again.
 * `change` could not do that.
 */
async function askToDelete(ask: typeof DeleteVQMCustomer): Promise<string> {
  const wasAsked = mayBeDeleted.peek();
  // Without a session the back end deletes nothing.
  mayBeDeleted.value = wasAsked || !Zivrana.ForceRelogin.peek();
  try {
    const { Error: refusal } = await ask();
    if (refusal) mayBeDeleted.value = false;
    return refusal;
  } catch (failure) {
    if (failure instanceof LostAnswer && (await isGone())) return '';
    if (!(failure instanceof LostAnswer)) mayBeDeleted.value = wasAsked;
    throw failure;
  }
}

const patience = 5_000;

/** Asks for the customer: after a deletion, the back end answers that nobody is signed in. */
const isGone = () =>
  inTime(patience, DataActionGetCustomer()).then(
    () => false,
    (failure) => failure instanceof NotSignedInException && mayBeDeleted.peek(),
  );

/** A session that ends during a deletion waits for its answer, which tells whether the account has ended too. */
const inTurn = turns();

/** Deletes everything on this phone, and begins again where one signs in. That page says what has ended. */
async function endHere(news: string): Promise<void> {
  await ClearLocalData();
  await beginAnew();
  showNews(news, FeedbackMessage_Type.Success);
}

/**
 * Has the back end delete the customer, and everything on this phone with it. A refusal leaves all in place, and says
 * why.
 */
export const deleteCustomer = (ask: typeof DeleteVQMCustomer, news: string): Promise<Way | undefined> =>
  inTurn(async () => {
    requireConnection();
    // Before the deletion: the back end takes this only from a signed-in customer.
    await tolerate('Trace_UnregisterCloudMessaging', Trace_UnregisterCloudMessaging);
    let Deleted = false;
    try {
      const refusal = await askToDelete(ask);
      Deleted = !refusal;
      if (refusal) return say(refusal, FeedbackMessage_Type.Error);
    } catch (failure) {
      // The home section follows, which asks for the new sign-in.
      if (failure instanceof NotSignedInException && !mayBeDeleted.peek())
        showFeedback(t.signIn, FeedbackMessage_Type.Warning);
      throw failure;
    } finally {
      // The account stays, and with it the messages.
      if (!Deleted) background('Trace_InitCloudMessaging', Trace_InitCloudMessaging);
    }
    await endHere(news);
    return undefined;
  });

/** For a session that has ended. When the account may have ended with it, everything on the phone is deleted. */
export const finishDeletion = () =>
  inTurn(async () => {
    if (mayBeDeleted.peek()) await endHere(t.deleted);
  });

export function DeleteAccount() {
  logTap('Delete account');
  return deleteCustomer(DeleteVQMCustomer, t.deleted);
}
