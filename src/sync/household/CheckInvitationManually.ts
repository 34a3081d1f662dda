import { HouseholdInvitationRec } from '../../model/customer/HouseholdInvitationRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { writing } from '../queue/writing.ts';
import { HouseholdInvitationSync } from './HouseholdInvitationSync.ts';

export const Household_GetInvitation2 = serverCall('Zivrana_Sync/ActionHousehold_GetInvitation2', {
  outputs: { Invitation: HouseholdInvitationRec },
});

/** Asks for an invitation at once, without waiting for the next customer settings. */
export async function CheckInvitationManually(): Promise<void> {
  const { Invitation } = await Household_GetInvitation2();
  await writing(() => HouseholdInvitationSync(Invitation));
}
