import type { HouseholdInvitationRec } from '../../model/customer/HouseholdInvitationRec.ts';
import {
  LocalHouseholdInvitation_Clear,
  LocalHouseholdInvitation_Set,
  LocalHouseholdInvitationRec,
} from '../../phoneData/content/LocalHouseholdInvitation.ts';

/** Keeps the invitation. Any row shows one on the home screen, so an empty answer leaves none. */
export const HouseholdInvitationSync = (Invitation: HouseholdInvitationRec) =>
  Invitation.HouseholdMemberId
    ? LocalHouseholdInvitation_Set(LocalHouseholdInvitationRec(Invitation))
    : LocalHouseholdInvitation_Clear();
