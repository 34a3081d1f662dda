import { GuestRec, type HouseholdMemberType, MemberRec } from '../model/customer/householdRecords.ts';
import { serverCall } from '../runtime/calls/serverCall.ts';
import { boolean, integer, list, longInteger, phoneNumber } from '../runtime/values/fields.ts';

const flow = 'VQM_Household_MCW/HouseholdFlow';

export const GetHousehold = serverCall('Zivrana/Household/Household/DataActionGetHousehold', {
  client: 'Zivrana',
  outputs: { Type: integer<HouseholdMemberType | 0>() },
});

/** The customer's answer to an invitation. */
export const Household_MemberDecision = serverCall(
  `${flow}/AcceptInvitationMainScreenWidget/ActionHousehold_MemberDecision`,
  { inputs: { HouseholdMemberId: longInteger(), IsAccept: boolean() } },
);

/** Invites a phone number. An answer without the new membership's id means that the number was not invited. */
export const Household_RequestNewMemeber = serverCall(
  `${flow}/AddGuestPhoneNr/ActionHousehold_RequestNewMemeber`,
  {
    inputs: { PhoneNr: phoneNumber() },
    outputs: { HouseholdMemberId: longInteger() },
  },
);

export const GetGuests = serverCall(`${flow}/GuestManagement/DataActionGetGuests`, {
  outputs: { AddedGuestList: list(GuestRec), InvitedGuestList: list(GuestRec), InviteEnabled: boolean() },
});

export const Household_RemoveMember = serverCall(
  'VQM_Household_MCW/Widgets/Guest/ActionHousehold_RemoveMember',
  { inputs: { HouseholdMemberIdentifier: longInteger() } },
);

export const GetMemebers = serverCall(`${flow}/MemberManagement/DataActionGetMemebers`, {
  outputs: { Members: list(MemberRec) },
});

export const LeaveHousehold = serverCall(`${flow}/MemberManagement/ActionLeaveHousehold`);
