/*
 * The household page, which chooses its view by the customer's role and by whether the invitation
 * form is open. The role comes from readMode. The views make the changes themselves and report
 * them through callbacks, which update the role, the counters and the spoken news here.
 */
import { useSignal } from '@preact/signals';
import { AddAnalyticsLog } from '../common/analytics/AddAnalyticsLog.ts';
import { IsActive } from '../common/toggles/IsActive.tsx';
import { BlankSlate } from '../components/messages/BlankSlate.tsx';
import { Spoken } from '../components/messages/Spoken.tsx';
import { FeatureToggle } from '../model/configuration/FeatureToggle.ts';
import { HouseholdMemberType } from '../model/customer/householdRecords.ts';
import { useHeld } from '../runtime/calls/useHeld.ts';
import { back } from '../runtime/navigation/navigation.ts';
import { texts } from '../runtime/values/texts.ts';
import { Page } from '../shell/Page.tsx';
import { AddGuestPhoneNr } from './AddGuestPhoneNr.tsx';
import { GuestManagement } from './GuestManagement.tsx';
import { GetHousehold } from './householdCalls.ts';
import { householdTexts } from './householdTexts.ts';
import { Invite } from './Invite.tsx';
import { MemberManagement } from './MemberManagement.tsx';

const t = texts({
  'pl-PL': {
    title: 'Domownicy',
    off: 'Ta funkcja jest teraz niedostępna',
    sent: (invitations: number) => `Wysłane zaproszenia: ${invitations}`,
    removed: (removals: number) => `Usunięte z listy: ${removals}`,
  },
  'en-001': {
    title: 'Household',
    off: 'This is not available at the moment',
    sent: (invitations) => `Invitations sent: ${invitations}`,
    removed: (removals) => `Removed from the list: ${removals}`,
  },
});

const { host, member, singleCustomer } = HouseholdMemberType;

/**
 * Whatever is neither host nor member counts as singleCustomer, so an unexpected type leads to the
 * Invite view.
 */
async function readMode(): Promise<HouseholdMemberType> {
  const { Type } = await GetHousehold();
  return Type === host || Type === member ? Type : singleCustomer;
}

export function Household() {
  const mode = useHeld(readMode);
  /** Set while the form for an invitation is open. Each opening has an object of its own. */
  const form = useSignal<object>();
  const invitations = useSignal(0);
  const removals = useSignal(0);
  /** The latest change, for screen readers. It is counted, because they say a text only when it differs. */
  const news = useSignal('');
  /** The member is asked to confirm that they leave. */
  const isLeaving = useSignal(false);

  // Going back first closes an open form or question, and leaves the page only when there is
  // neither.
  const goBack = () => {
    // Only a member is asked: they may have left already, although the answer was lost.
    const isAsked = isLeaving.peek() && mode.peek() === member;
    if (!form.peek() && !isAsked) return back();
    form.value = undefined;
    isLeaving.value = false;
    return undefined;
  };
  const invite = () => {
    form.value = {};
  };
  const noteInvitation = (sent: object) => {
    // Set without asking the back end, so the guest list is what appears when the form closes.
    mode.value = host;
    // Raised before the text is made, so the first invitation says 1 and the second 2.
    // GuestManagement takes the same counter as its sign to fetch the lists again.
    news.value = t.sent(++invitations.value);
    // The shopper may have opened the form again, for the next number.
    if (form.peek() === sent) form.value = undefined;
    AddAnalyticsLog('household', { household: 'invite', phone_add: 'true' });
  };
  const noteLeaving = () => {
    mode.value = singleCustomer;
    // Left at true, it would bring the question up at once if the customer became a member again.
    isLeaving.value = false;
    news.value = householdTexts.left;
    AddAnalyticsLog('household', { household: 'leave' });
  };
  const noteRemoval = () => {
    news.value = t.removed(++removals.value);
    AddAnalyticsLog('household', { household: 'remove guest', phone_add: 'False', invite_pop: 'False' });
    // Fetched rather than set, because this page does not know whether that was the last guest.
    mode.refresh();
  };

  // The form comes before the role, so it can be opened from the Invite view and from the host's
  // list alike.
  const content = () => {
    // The callback below keeps the object of the opening it was drawn for, so a late result can be
    // told from a form opened since.
    const open = form.value;
    if (open) return <AddGuestPhoneNr SendInvite={() => noteInvitation(open)} />;
    if (mode.value === host)
      return <GuestManagement invitations={invitations} Invite={invite} GeustOnDelete={noteRemoval} />;
    if (mode.value === member) return <MemberManagement isLeaving={isLeaving} Leave={noteLeaving} />;
    // Until the role is known nothing is drawn, so a host or member does not see the Invite view
    // first.
    return mode.value && <Invite invite={invite} />;
  };
  return (
    <Page title={t.title} page_title="Household" back={goBack}>
      <Spoken>{news.value}</Spoken>
      <IsActive
        FeatureToggleKey={FeatureToggle.Household}
        Active={content()}
        Inactive={<BlankSlate icon="household" title={t.off} />}
      />
    </Page>
  );
}
