import { isOnline } from '../platform/network.ts';
import { isSignedIn, sessionIsOpening, signedInUser } from '../runtime/calls/session.ts';
import { later } from '../runtime/work/run.ts';
import { validities } from './queue/validities.ts';
import { OfflineDataSycn_InitialOnReady } from './sequences.ts';

let current: { user: number; end: Promise<void> } | undefined;

/**
 * Brings a signed-in customer everything that is due, and ends when the home section has what it shows first. Calls
 * that come while it runs share that run.
 */
export async function bringNews(): Promise<void> {
  // At first there is only the session that the phone remembers, which may be out of date.
  await sessionIsOpening();
  const user = signedInUser.peek();
  if (current?.user === user) return current.end;
  const end = LunchSynchronization().finally(() => {
    if (current?.end === end) current = undefined;
  });
  current = { user, end };
  return end;
}

/** For an empty database. */
export function askForEverything(): void {
  for (const validity of Object.values(validities)) validity.forget();
  later('bringNews', bringNews);
}

async function LunchSynchronization(): Promise<void> {
  if (isSignedIn() && isOnline.peek()) await OfflineDataSycn_InitialOnReady();
}
