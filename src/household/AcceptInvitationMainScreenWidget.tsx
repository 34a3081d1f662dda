/*
 * Shows one waiting invitation from the phone's own table, with buttons that accept or decline it.
 * Both buttons go through answerInvitation, which empties the table once the answer has been
 * taken. A shared signal disables them while the answer is on its way. Apart from that, the widget
 * tries to settle an earlier answer whose result was lost.
 */
import { FromatPhone } from '../common/phone/FromatPhone.ts';
import { LocalHouseholdInvitation } from '../phoneData/content/LocalHouseholdInvitation.ts';
import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { isOnline } from '../platform/network.ts';
import { useData } from '../runtime/calls/useData.ts';
import { sql } from '../runtime/database/sql.ts';
import { texts } from '../runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../runtime/work/feedback.ts';
import { useWork } from '../runtime/work/useWork.ts';
import { answeredInvitation, answerInvitation, tellUnheard } from './answerInvitation.ts';
import { Header } from './Header.tsx';
import { householdTexts } from './householdTexts.ts';
import './household.css';

const t = texts({
  'pl-PL': {
    title: 'Zaproszenie do wspólnego zbierania',
    // An empty name falls back to a general phrase, so the sentence still has a subject.
    from: (name: string, phone: string) => `${name || 'Ktoś bliski'} (${phone}) chce zbierać razem z Tobą.`,
    isHost: 'Osoby, które zbierają teraz z Tobą, będą wtedy zbierać osobno.',
    isMember: 'Przestaniesz wtedy zbierać z obecnymi domownikami.',
    accept: 'Przyjmij',
    reject: 'Odrzuć',
  },
  'en-001': {
    title: 'Invitation to a household',
    from: (name, phone) => `${name || 'Someone close to you'} (${phone}) would like to collect with you.`,
    isHost: 'Those who collect with you now will then collect on their own.',
    isMember: 'You will then leave your current household.',
    accept: 'Accept',
    reject: 'Decline',
  },
});

/**
 * With several invitations waiting, only the first by host name is shown. An empty table gives
 * undefined, and the widget then draws nothing.
 */
async function readInvitation() {
  const { HostName } = LocalHouseholdInvitation.column;
  const [first] = await LocalHouseholdInvitation.rows({ orderBy: sql`${HostName}`, limit: 1 });
  return first;
}

/** Shows the invitation to a household that waits for an answer, if there is one. */
export function AcceptInvitationMainScreenWidget() {
  const invitation = useData(readInvitation, { isOptional: true }).value;
  const customer = useData(GetLocalCustomer, { isOptional: true }).value;
  // Stands before the early return because hooks must run in the same order on every render. It
  // returns at once when no answer is pending.
  useWork('tell an unheard answer', tellUnheard, [invitation?.HouseholdMemberId, isOnline.value]);
  if (!invitation) return null;
  const { HouseholdMemberId, HostName, HostPhoneNumber } = invitation;
  // Compared by id, so an answer to one invitation does not block another. The signal goes back to
  // 0 after a failure too, which frees the buttons for a new try.
  const isAnswered = answeredInvitation.value === HouseholdMemberId;

  const answer = async (IsAccept: boolean) => {
    // Empty when there is nothing to tell, as after a plain refusal or a second click during the
    // first answer.
    const news = await answerInvitation({ HouseholdMemberId, IsAccept });
    // Shown on any screen, because it matters also to a customer who has gone on.
    if (news) showFeedback(news, FeedbackMessage_Type.Success);
  };
  return (
    <section class="card stack household-invitation">
      <Header Text={t.title} />
      <p>{t.from(HostName, FromatPhone(HostPhoneNumber))}</p>
      <p class="hint">{householdTexts.joining}</p>
      {customer?.IsHouseholdHost && <p>{t.isHost}</p>}
      {customer?.IsHouseholdMember && <p>{t.isMember}</p>}
      <div class="row">
        <button type="button" class="btn btn-primary grow" disabled={isAnswered} onClick={() => answer(true)}>
          {t.accept}
        </button>
        <button type="button" class="btn grow" disabled={isAnswered} onClick={() => answer(false)}>
          {t.reject}
        </button>
      </div>
    </section>
  );
}
