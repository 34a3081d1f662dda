import { computed } from '@preact/signals-core';
import { clientVariables, ofCustomer, ofPhone } from '../values/clientVariables.ts';
import { boolean, longInteger } from '../values/fields.ts';

const session = clientVariables('Session', {
  /** The customer whom the back end has signed in. It is kept, so that the app also opens without a connection. */
  UserId: ofPhone(longInteger()),
  /** The customer whose data the tables and variables hold. */
  OwnerId: ofPhone(longInteger()),
  /** The back end was asked to delete the account, and has not answered any call since. */
  MayBeDeleted: ofCustomer(boolean()),
});

export const userOfSession = session.UserId;
export const ownerOfData = session.OwnerId;
export const mayBeDeleted = session.MayBeDeleted;

/**
 * The signed-in customer's id, or 0. It is also 0 while the phone still holds a former customer's data: else the new
 * one would get their language and store.
 */
export const signedInUser = computed(() =>
  userOfSession.value === ownerOfData.value ? userOfSession.value : 0,
);

export const isSignedIn = () => signedInUser.value !== 0;

/** Somebody has signed in, and the phone still holds the data of somebody else. */
export const isBetweenCustomers = () =>
  Boolean(userOfSession.peek() && ownerOfData.peek() && userOfSession.peek() !== ownerOfData.peek());

export function noteAccountExists(user: number): void {
  if (user && user === signedInUser.peek()) mayBeDeleted.value = false;
}

/** `successor` is the customer whom the back end knows instead, or 0. */
type Forget = (successor: number) => void;
let forget: Forget = () => {
  userOfSession.value = 0;
};

/** Sets what the app does when the back end no longer knows its customer. */
export function handleLostSession(own: Forget): void {
  forget = own;
}

export const loseSession = (successor: number) => forget(successor);

let opening: Promise<unknown> | undefined;

/** Until the database is open, the session comes from the quick copy, which may be outdated. */
export function awaitSession(database: Promise<unknown>): void {
  const settled = database
    .catch(() => {})
    .finally(() => {
      if (opening === settled) opening = undefined;
    });
  opening = settled;
}

/** Ends when the session is certain; undefined when it is already. */
export const sessionIsOpening = () => opening;
