import { computed } from '@preact/signals-core';
import { clientVariables, ofCustomer, ofPhone } from '../values/clientVariables.ts';
import { boolean, longInteger } from '../values/fields.ts';

const session = clientVariables('Session', {
  /** Whom the back end knows behind this phone. It outlives a restart, for use without a connection. */
  UserId: ofPhone(longInteger()),
  /** Whose data the tables and the customer's variables hold. */
  OwnerId: ofPhone(longInteger()),
  /** Whose session is to end: a logout that comes late must not end the next customer's. */
  LeavingId: ofPhone(longInteger()),
  /** The back end was asked to delete the customer, and has answered them nothing since. */
  MayBeDeleted: ofCustomer(boolean()),
});

export const userOfSession = session.UserId;
export const ownerOfData = session.OwnerId;
export const leavingUser = session.LeavingId;
export const mayBeDeleted = session.MayBeDeleted;

/**
 * The signed-in user's id, 0 for nobody. Between a sign-in and the end of the former customer's data nobody acts for
 * anybody: else the one would get the other's language and store.
 */
export const signedInUser = computed(() =>
  userOfSession.value === ownerOfData.value ? userOfSession.value : 0,
);

export const isSignedIn = () => signedInUser.value !== 0;

/** Whoever is answered when nothing else is on its way exists. */
export function hearOf(user: number): void {
  if (user && user === signedInUser.peek()) mayBeDeleted.value = false;
}

type Forget = (successor: number) => void;
let forget: Forget = () => {
  userOfSession.value = 0;
};

/** Lets the app decide what becomes of a customer whom the back end no longer knows. */
export function handleLostSession(own: Forget): void {
  forget = own;
}

/** The back end no longer knows the customer of this phone, or knows somebody else behind it. */
export const loseSession = (successor: number) => forget(successor);

let opening: Promise<unknown> | undefined;

/** Until the database is open, the session may be one that a sudden end has left behind. */
export function awaitSession(database: Promise<unknown>): void {
  const settled = database
    .catch(() => {})
    .finally(() => {
      if (opening === settled) opening = undefined;
    });
  opening = settled;
}

/** Undefined once the session is certain. */
export const sessionIsOpening = () => opening;
