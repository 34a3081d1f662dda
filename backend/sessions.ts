import { randomBytes } from 'node:crypto';
import { NotSignedInException } from '../src/runtime/work/exceptions.ts';
import { remembered } from './remembered.ts';

/** The state of one phone at the back end. The phone only holds the key to it. */
export interface Session {
  /** 0 when nobody is signed in. */
  userId: number;
  /** The phone number whose code from an SMS was accepted, until the sign-in. */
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

/** The id of the customer who asks. Refuses a phone without a signed-in customer. */
export function signedIn(session: Session): number {
  if (!session.userId) throw new NotSignedInException('nobody is signed in');
  return session.userId;
}
