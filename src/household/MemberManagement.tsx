/*
 * Shows a member who else is in the household, and lets them leave after a question that takes the
 * place of the whole view. The signal for that question belongs to the parent, so the page's back
 * button can close it too. After a successful leave the parent is told, and it changes the
 * customer's role.
 */
import type { Signal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { useHeld } from '../runtime/calls/useHeld.ts';
import { texts } from '../runtime/values/texts.ts';
import { OneAtATime } from '../runtime/work/OneAtATime.ts';
import { Header } from './Header.tsx';
import { GetMemebers } from './householdCalls.ts';
import { leaveHousehold } from './householdChanges.ts';
import { Member } from './Member.tsx';
import './household.css';

const t = texts({
  'pl-PL': {
    title: 'Twoi domownicy',
    text: 'Wasze zakupy liczą się na koncie właściciela.',
    hint: 'Możesz odejść w każdej chwili. Twoja karta nadal będzie działać.',
    leave: 'Przestań zbierać razem',
    question: 'Na pewno chcesz odejść?',
    consequence: 'Twoje zakupy będą się liczyć tylko na Twoim koncie, z Twoją własną portmonetką.',
    wayBack: 'Wrócisz tylko wtedy, gdy właściciel znów Cię zaprosi.',
    cancel: 'Zostaję',
    confirm: 'Tak, odchodzę',
  },
  'en-001': {
    title: 'Your household',
    text: 'All your shopping counts towards the owner’s account.',
    hint: 'You can leave at any time. Your own card will still work.',
    leave: 'Leave the household',
    question: 'Do you really want to leave?',
    consequence: 'Your shopping will count towards your own account only, with your own wallet.',
    wayBack: 'You can only come back if the owner invites you again.',
    cancel: 'Stay',
    confirm: 'Yes, leave',
  },
});

interface MemberManagementProps {
  /** The member is asked to confirm that they leave. */
  isLeaving: Signal<boolean>;
  /**
   * The member has left. It is not called when leaving fails.
   */
  Leave(): unknown;
}

/** The household as a member sees it, with the button that leaves it. */
export function MemberManagement({ isLeaving, Leave }: MemberManagementProps) {
  // Stands before the early return because hooks must run in the same order on every render, with
  // the question open or not. Until the members arrive, the list below is empty.
  const members = useHeld(GetMemebers);
  if (isLeaving.value)
    return (
      <LeaveConfirmation
        Leave={Leave}
        stay={() => {
          isLeaving.value = false;
        }}
      />
    );
  return (
    <div class="stack">
      <Header Text={t.title} />
      <p>{t.text}</p>
      <ul>
        {members.value?.Members.map((member) => (
          <Member key={member.CustomerId} Member={member} />
        ))}
      </ul>
      <p class="hint">{t.hint}</p>
      <button
        type="button"
        class="btn"
        onClick={() => {
          isLeaving.value = true;
        }}
      >
        {t.leave}
      </button>
    </div>
  );
}

/**
 * A component of its own, so its runner is made when the question opens and goes when it closes.
 */
function LeaveConfirmation({ Leave, stay }: { Leave(): unknown; stay(): unknown }) {
  // Shared by both buttons: one runs the leaving through it, and the other is disabled meanwhile,
  // as the request cannot be called back.
  const [leaving] = useState(() => new OneAtATime());
  const leave = async () => {
    // If this throws, Leave is skipped: the question stays open and the customer still counts as a
    // member.
    await leaveHousehold();
    await Leave();
  };
  return (
    <div class="stack household-question">
      <Header Text={t.question} isTextCenter />
      <p>{t.consequence}</p>
      <p>{t.wayBack}</p>
      <button type="button" class="btn btn-primary" onClick={() => leaving.run(leave)}>
        {t.confirm}
      </button>
      <button type="button" class="btn" disabled={leaving.isRunning.value} onClick={stay}>
        {t.cancel}
      </button>
    </div>
  );
}
