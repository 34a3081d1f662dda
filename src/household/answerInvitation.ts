import { signal } from '@preact/signals-core';
import { change } from '../runtime/calls/change.ts';
import { texts } from '../runtime/values/texts.ts';
import { FeedbackMessage_Type, showNews } from '../runtime/work/feedback.ts';
import { background } from '../runtime/work/run.ts';
import {
  LocalHouseholdInvitation,
  LocalHouseholdInvitation_Clear,
} from '../store/content/LocalHouseholdInvitation.ts';
import { CheckInvitationManually } from '../sync/household/CheckInvitationManually.ts';
import { resetValidity } from '../sync/queue/validities.ts';
import { OfflineDataSync_OnCustomerSync } from '../sync/sequences.ts';
import { GetMemebers, Household_MemberDecision } from './householdCalls.ts';

const t = texts({
  'pl-PL': {
    accepted: 'Gotowe. Od teraz zbieracie razem.',
    belongs: 'Należysz już do tego gospodarstwa. Możesz je opuścić w Profilu.',
  },
  'en-001': {
    accepted: 'Done. From now on you collect together.',
    belongs: 'You already belong to this household. You can leave it in your profile.',
  },
});

export interface Decision {
  HouseholdMemberId: number;
  IsAccept: boolean;
}

/** The invitation whose answer is on its way. It takes no second one, however often its screen is opened. */
export const answeredInvitation = signal(0);

const decide = ({ HouseholdMemberId, IsAccept }: Decision) =>
  change({
    expire: () => resetValidity('SyncValidityCustomSettings'),
    fetch: () => background('customer after an invitation', OfflineDataSync_OnCustomerSync),
    tellLate: (held) => held === 'joined' && showNews(t.accepted, FeedbackMessage_Type.Success),
    async make() {
      await Household_MemberDecision({ HouseholdMemberId, IsAccept });
      await LocalHouseholdInvitation_Clear();
      return IsAccept ? 'joined' : 'declined';
    },
    async find() {
      const { Members } = await GetMemebers();
      if (Members.some((member) => member.HouseholdMemberId === HouseholdMemberId)) {
        await LocalHouseholdInvitation_Clear();
        return 'joined';
      }
      // The host may have taken it back.
      await CheckInvitationManually();
      const isWaiting = (await LocalHouseholdInvitation.rows({ where: { HouseholdMemberId } })).length > 0;
      return !IsAccept && !isWaiting && 'declined';
    },
  });

/**
 * Answers the invitation to a household, and gives what the shopper has to hear of it: whoever says no may have joined
 * by an earlier answer of which the phone knows nothing.
 */
export async function answerInvitation(decision: Decision): Promise<string> {
  if (answeredInvitation.peek() === decision.HouseholdMemberId) return '';
  answeredInvitation.value = decision.HouseholdMemberId;
  try {
    if ((await decide(decision)) === 'declined') return '';
    return decision.IsAccept ? t.accepted : t.belongs;
  } finally {
    answeredInvitation.value = 0;
  }
}
