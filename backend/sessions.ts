import { randomBytes } from 'node:crypto';
import { NotSignedInException } from '../src/runtime/work/exceptions.ts';
import { remembered } from './remembered.ts';

/** What the back end knows of one phone. The phone only holds the key to it. */
export interface Session {
  /** The signed-in user's id, 0 for nobody. */
  userId: number;
  /** The phone number whose code from an SMS was accepted, until somebody signs in with it. */
  acceptedNumber?: string;
}

const sessions = remembered<Record<string, Session>>('sessions', () => ({}));

export function openSession(key: string | undefined): { key: string; session: Session } {
  const known = key && Object.hasOwn(sessions.value, key) ? sessions.value[key] : undefined;
  if (key && known) return { key, session: known };
  const opened = randomBytes(24).toString('base64url');
  const session: Session = { userId: 0 };
  sessions.value[opened] = session;
  return { key: opened, session };
}

/** The id of whoever asks. Refuses a phone where nobody is signed in. */
export function signedIn(session: Session): number {
  if (!session.userId) throw new NotSignedInException('nobody is signed in');
  return session.userId;
}
