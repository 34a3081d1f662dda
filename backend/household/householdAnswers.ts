/*
 * Answers the app's household calls. Each answer takes the customer from the session, turns them
 * into a phone number and reads or changes the shared membership list through the helpers of
 * memberships.ts. Invitations pass a chain of checks first, and a refusal is thrown as an
 * exception with a text for the customer. Guests and members are found by number, so a person
 * without an account can be listed too.
 */
import {
  GetGuests,
  GetHousehold,
  GetMemebers,
  Household_MemberDecision,
  Household_RemoveMember,
  Household_RequestNewMemeber,
  LeaveHousehold,
} from '../../src/household/householdCalls.ts';
import { GuestRec, MemberRec } from '../../src/model/customer/householdRecords.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { type Customer, customerOf, customerWithNumber } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import { tell } from '../service/tell.ts';
import {
  answerInvitation,
  guestsOf,
  invite,
  leaveHouseholds,
  type Membership,
  membershipOf,
  roleOf,
} from './memberships.ts';

/**
 * Unanswered invitations count as well, since guestsOf leaves out only what is over. With two
 * members and three invited numbers the list is full.
 */
const mostGuests = 5;

const refusals = {
  noNumber: ['To nie jest numer telefonu.', 'This is not a phone number.'],
  yourself: ['To Twój własny numer.', 'This is your own number.'],
  known: ['Ten numer jest już na Twojej liście.', 'This number is already on your list.'],
  taken: ['Ta osoba zbiera już z kimś innym.', 'This person already belongs to a household.'],
  member: ['Zapraszać może tylko właściciel.', 'Only the owner can invite people.'],
  full: ['Więcej osób nie może już dołączyć.', 'Nobody else can join now.'],
  withdrawn: ['To zaproszenie nie jest już ważne.', 'This invitation is no longer valid.'],
} satisfies Record<string, Both>;

/**
 * Only builds the exception; the callers throw it.
 */
const refuse = (customer: Customer, reason: keyof typeof refusals) =>
  new UserException('VQM_Household_MCW.Refused', tell(customer, refusals[reason]));

/**
 * The first reason that fits wins, so the order decides which text is shown. A number already on
 * the host's list gives 'known' even when that person is a member, which would otherwise give
 * 'taken'. Somebody with guests of their own is 'taken' too, but an unanswered invitation from
 * another host is no obstacle.
 */
function reasonAgainst({ phoneNumber: host }: Customer, guest: string): keyof typeof refusals | undefined {
  // Digits only, 9 to 15 of them: '48500000002' passes, while a plus sign or a space makes it
  // 'noNumber'.
  if (!/^\d{9,15}$/.test(guest)) return 'noNumber';
  if (guest === host) return 'yourself';
  if (membershipOf(host)) return 'member';
  if (guestsOf(host).some(({ phoneNumber }) => phoneNumber === guest)) return 'known';
  if (membershipOf(guest) || guestsOf(guest).length) return 'taken';
  // With four guests a fifth may be invited; with five the answer is 'full'.
  return guestsOf(host).length < mostGuests ? undefined : 'full';
}

/** Of a number without a customer, nothing else is known. */
function personWith(PhoneNr: string) {
  const customer = customerWithNumber(PhoneNr);
  return { PhoneNr, CustomerId: customer?.id ?? 0, Name: customer?.firstName ?? '' };
}

const guest = ({ id, phoneNumber, state }: Membership): GuestRec => {
  const IsMember = state === 'member';
  // Somebody who has not accepted yet has not agreed to be known by more than the number.
  const person = IsMember ? personWith(phoneNumber) : { PhoneNr: phoneNumber };
  return GuestRec({ ...person, HouseholdMemberId: id, IsMember });
};

answer(GetHousehold, (_, session) => ({ Type: roleOf(customerOf(session).phoneNumber) }));

answer(Household_RequestNewMemeber, ({ PhoneNr }, session) => {
  const host = customerOf(session);
  const reason = reasonAgainst(host, PhoneNr);
  if (reason) throw refuse(host, reason);
  return { HouseholdMemberId: invite(host.phoneNumber, PhoneNr) };
});

answer(Household_MemberDecision, ({ HouseholdMemberId, IsAccept }, session) => {
  const customer = customerOf(session);
  // The number comes from the session, so an id that belongs to an invitation of another number is
  // not found. An invitation that was already answered is refused in the same way.
  if (!answerInvitation(customer.phoneNumber, HouseholdMemberId, IsAccept))
    throw refuse(customer, 'withdrawn');
  return {};
});

// Splits one list in two by IsMember, and InviteEnabled uses the same limit as the check on
// inviting.
answer(GetGuests, (_, session) => {
  const guests = guestsOf(customerOf(session).phoneNumber).map(guest);
  return {
    AddedGuestList: guests.filter(({ IsMember }) => IsMember),
    InvitedGuestList: guests.filter(({ IsMember }) => !IsMember),
    InviteEnabled: guests.length < mostGuests,
  };
});

answer(Household_RemoveMember, ({ HouseholdMemberIdentifier }, session) => {
  // Searched only among the caller's own guests: an unknown or foreign id changes nothing and
  // still gets the empty answer. It works for invited guests as well as members.
  const own = guestsOf(customerOf(session).phoneNumber).find(({ id }) => id === HouseholdMemberIdentifier);
  if (own) own.state = 'over';
  return {};
});

answer(GetMemebers, (_, session) => {
  // Only a member has a host here. The host, and a customer without a household, get an empty
  // answer.
  const host = membershipOf(customerOf(session).phoneNumber)?.host;
  if (!host) return {};
  // guestsOf also returns the invited ones, whose names other members must not see.
  const members = guestsOf(host).filter(({ state }) => state === 'member');
  return {
    Members: [
      MemberRec({ ...personWith(host), IsHost: true }),
      ...members.map(({ id, phoneNumber }) =>
        MemberRec({ ...personWith(phoneNumber), HouseholdMemberId: id }),
      ),
    ],
  };
});

answer(LeaveHousehold, (_, session) => {
  const { phoneNumber } = customerOf(session);
  // leaveHouseholds also ends the memberships of the caller's own guests, so without this
  // condition a host who calls it would dissolve the whole household.
  if (membershipOf(phoneNumber)) leaveHouseholds(phoneNumber);
  return {};
});
