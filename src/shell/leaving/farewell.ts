import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { isSignedIn, loseSession, userOfSession } from '../../runtime/calls/session.ts';
import { clientVariables, ofPhone } from '../../runtime/values/clientVariables.ts';
import { integer } from '../../runtime/values/fields.ts';
import { CommunicationException, LostAnswer, OvertakenAnswer } from '../../runtime/work/exceptions.ts';
import { inTime } from '../../runtime/work/inTime.ts';
import { background } from '../../runtime/work/run.ts';
import { trace } from '../../runtime/work/trace.ts';
import { turns } from '../../runtime/work/turns.ts';
import { Trace_UnregisterCloudMessaging } from '../traceServices.ts';
import { GetLogoutEvent, LogoutUser } from './leavingCalls.ts';

const { StepsLeft } = clientVariables('Farewell', {
  /** How many of the last steps the back end does not know yet. */
  StepsLeft: ofPhone(integer()),
});

/** The session goes last: the others need it. */
const steps = [GetLogoutEvent, Trace_UnregisterCloudMessaging, LogoutUser];

let logouts = 0;

/** The customer leaves this phone. The back end hears of it when there is a connection. */
export function oweFarewell(): void {
  logouts++;
  // A customer whose session has ended has no log-out to report: only the other steps are left.
  StepsLeft.value = isSignedIn() ? steps.length : Math.max(StepsLeft.peek(), steps.length - 1);
}

/** One after the other: a late log-out would end the next customer's session. */
const changeSession = turns();

/** Takes a step of the sign-in. What was begun before a log-out opens nothing after it. */
export function signingIn<T>(step: () => Promise<T>): Promise<T> {
  const before = logouts;
  return changeSession(async () => {
    if (logouts !== before) throw new OvertakenAnswer('the customer has logged out');
    return step().catch((failure) => {
      if (failure instanceof LostAnswer) background('a late answer', () => endLateSession(failure, before));
      throw failure;
    });
  });
}

/** The back end may open a session when the phone no longer waits for it. */
async function endLateSession({ end }: LostAnswer, before: number): Promise<void> {
  const answer = (await end.catch(() => {})) as { body?: { user?: number } } | undefined;
  if (!answer) return;
  const [user, known] = [answer.body?.user, userOfSession.peek()];
  // It would do in somebody else's name what the phone's customer asks for from now on.
  if (user && known && user !== known) return loseSession(user);
  if (logouts === before) return;
  // The last step once more.
  StepsLeft.value = Math.max(StepsLeft.peek(), 1);
  return sayFarewell();
}

/** Tells the back end that the former customer has left, as far as it does not know. */
export const sayFarewell = () =>
  changeSession(async () => {
    // The session and the push messages belong to the next customer by now.
    if (isSignedIn()) StepsLeft.value = 0;
    while (StepsLeft.peek() > 0 && !isSignedIn() && isOnline.peek()) {
      await steps.at(-StepsLeft.peek())?.().catch(unlessUnheard);
      StepsLeft.value--;
    }
  });

/**
 * Ends a session that the back end has opened, but whose answer never came. Until the customer signs in again,
 * nothing must be done in their name.
 */
export const endStraySession = () =>
  changeSession(async () => {
    if (Zivrana.ForceRelogin.peek()) await LogoutUser();
  });

const patience = 10_000;

/** Swallows a refusal, since another try would not change it. Without an answer, the step stays to be done. */
async function unlessUnheard(failure: unknown): Promise<void> {
  // The same customer may sign in again: this logout would end the new session.
  if (failure instanceof LostAnswer) await inTime(patience, failure.end).catch(() => {});
  if (failure instanceof CommunicationException) throw failure;
  trace('farewell', 'was refused', failure);
}
