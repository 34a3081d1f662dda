import type { HouseholdInvitationRec } from '../../model/customer/HouseholdInvitationRec.ts';
import {
  LocalHouseholdInvitation_Clear,
  LocalHouseholdInvitation_Set,
  LocalHouseholdInvitationRec,
} from '../../phoneData/content/LocalHouseholdInvitation.ts';

/** Stores the invitation. An empty one clears the table, since the home screen shows any row. */
export const HouseholdInvitationSync = (Invitation: HouseholdInvitationRec) =>
  Invitation.HouseholdMemberId
    ? LocalHouseholdInvitation_Set(LocalHouseholdInvitationRec(Invitation))
    : LocalHouseholdInvitation_Clear();
