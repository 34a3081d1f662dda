import { signal } from '@preact/signals-core';
import {
  LocalHouseholdInvitation,
  LocalHouseholdInvitation_Clear,
} from '../phoneData/content/LocalHouseholdInvitation.ts';
import { change } from '../runtime/calls/change.ts';
import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { longInteger } from '../runtime/values/fields.ts';
import { texts } from '../runtime/values/texts.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, showNews } from '../runtime/work/feedback.ts';
import { background } from '../runtime/work/run.ts';
import { CheckInvitationManually } from '../sync/household/CheckInvitationManually.ts';
import { resetValidity } from '../sync/queue/validities.ts';
import { OfflineDataSync_OnCustomerSync } from '../sync/sequences.ts';
import { GetMemebers, Household_MemberDecision } from './householdCalls.ts';

const t = texts({
  'pl-PL': {
    accepted: 'Gotowe. Od teraz zbieracie razem.',
    belongs: 'Zbieracie już razem. Możesz odejść w Profilu.',
  },
  'en-001': {
    accepted: 'Done. From now on you collect together.',
    belongs: 'You already collect together. You can leave in your profile.',
  },
});

export interface Decision {
  HouseholdMemberId: number;
  IsAccept: boolean;
}

const { UnheardAnswer } = clientVariables('VQM_Household_MCW', {
  /** The invitation whose answer was sent, as long as the result is not known. */
  UnheardAnswer: ofCustomer(longInteger()),
});

const isWaiting = async (HouseholdMemberId: number) =>
  (await LocalHouseholdInvitation.rows({ where: { HouseholdMemberId } })).length > 0;

async function hasJoined(HouseholdMemberId: number): Promise<boolean> {
  const { Members } = await GetMemebers();
  const isMember = Members.some((member) => member.HouseholdMemberId === HouseholdMemberId);
  if (isMember) await LocalHouseholdInvitation_Clear();
  return isMember;
}

/** The invitation whose answer is on its way. Until then it cannot be answered again, on whichever screen. */
export const answeredInvitation = signal(0);

const decide = ({ HouseholdMemberId, IsAccept }: Decision) =>
  change({
    expire: () => resetValidity('SyncValidityCustomSettings'),
    fetch: () => background('customer after an invitation', OfflineDataSync_OnCustomerSync),
    async make() {
      await Household_MemberDecision({ HouseholdMemberId, IsAccept });
      await LocalHouseholdInvitation_Clear();
      return IsAccept ? 'joined' : 'declined';
    },
    async find() {
      if (await hasJoined(HouseholdMemberId)) return 'joined';
      // The host may have withdrawn the invitation.
      await CheckInvitationManually();
      return !IsAccept && !(await isWaiting(HouseholdMemberId)) && 'declined';
    },
  });

/**
 * Answers the invitation to a household, and returns what the shopper has to be told. A customer who declines may have
 * joined already, by an earlier answer whose result was lost.
 */
export async function answerInvitation(decision: Decision): Promise<string> {
  if (answeredInvitation.peek() === decision.HouseholdMemberId) return '';
  answeredInvitation.value = decision.HouseholdMemberId;
  UnheardAnswer.value = decision.HouseholdMemberId;
  try {
    const outcome = await decide(decision);
    UnheardAnswer.value = 0;
    if (outcome === 'declined') return '';
    return decision.IsAccept ? t.accepted : t.belongs;
  } catch (failure) {
    if (!(failure instanceof CommunicationException)) UnheardAnswer.value = 0;
    throw failure;
  } finally {
    answeredInvitation.value = 0;
  }
}

/** Tells customers that they have joined a household after all, when the result was lost or the app was closed. */
export async function tellUnheard(): Promise<void> {
  const HouseholdMemberId = UnheardAnswer.peek();
  if (!HouseholdMemberId || answeredInvitation.peek()) return;
  const isMember = await hasJoined(HouseholdMemberId);
  if (isMember) showNews(t.accepted, FeedbackMessage_Type.Success);
  if (isMember || !(await isWaiting(HouseholdMemberId))) UnheardAnswer.value = 0;
}
