import { HouseholdInvitationRec } from '../model/HouseholdInvitationRec.ts';
import { serverCall } from '../runtime/serverCall.ts';

export const Household_GetInvitation2 = serverCall('Zivrana_Sync/ActionHousehold_GetInvitation2', {
  version: 'GW1Y+C1SBerjE9cPesSSag',
  outputs: { Invitation: HouseholdInvitationRec },
});
