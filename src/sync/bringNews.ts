import { isOnline } from '../platform/network.ts';
import { isSignedIn, sessionIsOpening, signedInUser } from '../runtime/calls/session.ts';
import { later } from '../runtime/work/run.ts';
import { validities } from './queue/validities.ts';
import { OfflineDataSycn_InitialOnReady } from './sequences.ts';

let current: { user: number; end: Promise<void> } | undefined;

/**
 * Brings a signed-in customer everything that is due, and ends when the home section has what it shows first.
 * Whoever asks while it runs gets the same run.
 */
export async function bringNews(): Promise<void> {
  // The session that the phone remembers at once may be older than the true one.
  await sessionIsOpening();
  const user = signedInUser.peek();
  if (current?.user === user) return current.end;
  const end = LunchSynchronization().finally(() => {
    if (current?.end === end) current = undefined;
  });
  current = { user, end };
  return end;
}

/** The phone's database is empty: whoever is signed in gets everything again. */
export function askForEverything(): void {
  for (const validity of Object.values(validities)) validity.forget();
  later('bringNews', bringNews);
}

async function LunchSynchronization(): Promise<void> {
  if (isSignedIn() && isOnline.peek()) await OfflineDataSycn_InitialOnReady();
}
