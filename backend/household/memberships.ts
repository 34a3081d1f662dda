import { HouseholdMemberType } from '../../src/model/customer/householdRecords.ts';
import { people } from '../people.ts';
import { remembered } from '../remembered.ts';

/** One person in one household. It is kept after its end, so that its id is never given again. */
export interface Membership {
  id: number;
  /** The host's phone number. */
  host: string;
  /** The number that was invited. It need not be a customer's yet. */
  phoneNumber: string;
  state: 'invited' | 'member' | 'over';
}

const memberships = remembered<Membership[]>('memberships', () =>
  people
    .filter(({ memberOf, invitedBy }) => memberOf || invitedBy)
    .map(({ phoneNumber, memberOf, invitedBy }, at) => ({
      id: at + 1,
      host: memberOf ?? invitedBy ?? '',
      phoneNumber,
      state: memberOf ? 'member' : 'invited',
    })),
);

const find = (sought: Partial<Membership>) =>
  memberships.value.filter((one) =>
    Object.entries(sought).every(([name, value]) => one[name as keyof Membership] === value),
  );

export const membershipOf = (phoneNumber: string) => find({ phoneNumber, state: 'member' })[0];
/** The latest one that waits for an answer. */
export const invitationTo = (phoneNumber: string) => find({ phoneNumber, state: 'invited' }).at(-1);
export const guestsOf = (host: string) => find({ host }).filter(({ state }) => state !== 'over');

export function roleOf(phoneNumber: string): HouseholdMemberType {
  if (membershipOf(phoneNumber)) return HouseholdMemberType.member;
  return guestsOf(phoneNumber).length ? HouseholdMemberType.host : HouseholdMemberType.singleCustomer;
}

export function invite(host: string, phoneNumber: string): number {
  const id = memberships.value.length + 1;
  memberships.value.push({ id, host, phoneNumber, state: 'invited' });
  return id;
}

/**
 * Returns whether there is such an invitation to that number. A customer can be in one household only: joining it ends
 * any other membership, and a household of their own.
 */
export function answerInvitation(phoneNumber: string, id: number, IsAccept: boolean): boolean {
  const [invitation] = find({ phoneNumber, id, state: 'invited' });
  if (!invitation) return false;
  if (IsAccept) leaveHouseholds(phoneNumber);
  invitation.state = IsAccept ? 'member' : 'over';
  return true;
}

export function leaveHouseholds(phoneNumber: string): void {
  for (const one of [...find({ phoneNumber, state: 'member' }), ...guestsOf(phoneNumber)]) one.state = 'over';
}
