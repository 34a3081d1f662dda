/*
 * Plays households through the app's own calls: customers sign in by name, invite a phone number,
 * answer and remove, and each test then reads the lists back to see what changed. A second
 * customer signs in within the same test to see the first one's changes, so the order of the
 * sign-ins matters. The last test goes through the sign-up path, where the invited number meets
 * the invitation before it has an account.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  GetGuests,
  GetHousehold,
  Household_MemberDecision,
  Household_RemoveMember,
  Household_RequestNewMemeber,
} from '../../src/household/householdCalls.ts';
import { HouseholdMemberType } from '../../src/model/customer/householdRecords.ts';
import { GetHouseholdMemberById } from '../../src/onboarding/accounts/flows/signUpCalls.ts';
import { MainFlow } from '../../src/onboarding/MainFlow.ts';
import { CalculateNextStep } from '../../src/onboarding/phone/phoneCalls.ts';
import { Household_GetInvitation2 } from '../../src/sync/household/CheckInvitationManually.ts';
import { signIn } from '../../test/signIn.ts';
import { phoneSession, startPhone } from '../../test/startPhone.ts';
import { acceptCode } from '../signIn/logIn.ts';

beforeEach(() => startPhone());

/**
 * Has no account: the last test expects this number to be led to MainFlow.NewAccount.
 */
const newcomer = '48600100200';
const phoneOfMarek = '48500000002';

test('an invitation reaches its number, and accepting it ends the guest’s own household', async () => {
  await signIn('Anna');
  const { HouseholdMemberId } = await Household_RequestNewMemeber({ PhoneNr: phoneOfMarek });
  // Who the number belongs to is not the host's to know before the answer.
  expect((await GetGuests()).InvitedGuestList).toMatchObject([
    { PhoneNr: phoneOfMarek, CustomerId: 0, Name: '' },
  ]);
  await signIn('Marek');
  // Marek invites somebody first so that he has a household to lose. After accepting he would be a
  // member, and a member's invitation is refused.
  await Household_RequestNewMemeber({ PhoneNr: newcomer });
  // One unanswered invitation is enough to make him a host.
  expect(await GetHousehold()).toEqual({ Type: HouseholdMemberType.host });
  expect((await Household_GetInvitation2()).Invitation).toMatchObject({
    HouseholdMemberId,
    HostName: 'Anna',
  });
  await Household_MemberDecision({ HouseholdMemberId, IsAccept: true });
  expect(await GetHousehold()).toEqual({ Type: HouseholdMemberType.member });
  // His invitation to the newcomer ended when he accepted Anna's.
  expect((await GetGuests()).InvitedGuestList).toEqual([]);
  await signIn('Anna');
  expect((await GetGuests()).AddedGuestList).toMatchObject([{ Name: 'Marek', PhoneNr: phoneOfMarek }]);
});

test('a customer cannot answer for another one, nor empty another household', async () => {
  await signIn('Ewa');
  const before = await GetGuests();
  const [invited] = before.InvitedGuestList;
  const [added] = before.AddedGuestList;
  await signIn('Anna');
  const HouseholdMemberId = invited?.HouseholdMemberId ?? 0;
  // The refusal is looked up by the caller's own number together with the id, so Ewa's guest's
  // invitation is not found for Anna.
  await expect(Household_MemberDecision({ HouseholdMemberId, IsAccept: true })).rejects.toThrow('ważne');
  // Removing a foreign id does not fail, it just changes nothing. That is why the proof is Ewa's
  // unchanged list below.
  await Household_RemoveMember({ HouseholdMemberIdentifier: added?.HouseholdMemberId ?? 0 });
  await signIn('Ewa');
  expect(await GetGuests()).toEqual(before);
});

test('a newcomer is asked about an invitation while creating the account', async () => {
  await signIn('Anna');
  const { HouseholdMemberId } = await Household_RequestNewMemeber({ PhoneNr: newcomer });
  acceptCode(phoneSession(), newcomer);
  const next = await CalculateNextStep({ PhoneNumber: newcomer });
  expect(next).toMatchObject({ NextStep: MainFlow.NewAccount, HouseholdMemberId });
  const { List } = await GetHouseholdMemberById({ HouseHoldMemberId: HouseholdMemberId });
  // The customer in this row is the host who invites, not the newcomer.
  expect(List[0]?.Customer.FirstName).toBe('Anna');
});
