/*
 * Shows the customer service menu with two entries: starting a new submission and opening the
 * earlier ones. Both entries work at once, without waiting for the server; its answer only changes
 * the hint under the second one. `BackDestination` says where the menu was opened from, and it is
 * handed on so that the way back survives a visit to the topics.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Type, YourSubmissions } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { DataActionGetDataIsUserHasTickets } from './topicCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Obsługa klienta',
    newSubmission: 'Nowe zgłoszenie',
    newHint: 'Reklamacja, pytanie lub pomysł',
    submissions: 'Moje zgłoszenia',
    submissionsHint: 'Odpowiedzi i dalsza rozmowa',
    none: 'Jeszcze nic tu nie ma',
  },
  'en-001': {
    title: 'Customer service',
    newSubmission: 'New submission',
    newHint: 'A complaint, a question or an idea',
    submissions: 'My submissions',
    submissionsHint: 'Our replies and your conversations',
    none: 'Nothing here yet',
  },
});

/** Customer service's menu: a new submission, or the earlier ones. */
export function BOKMenu({ BackDestination }: { BackDestination: 'Help' | 'More' }) {
  // Optional, because the menu is complete without it. Only an explicit `false` in `Result` shows
  // the "nothing yet" hint; while the answer is missing the usual hint stays.
  const answer = useData(() => DataActionGetDataIsUserHasTickets({ BackDestination }), {
    isOptional: true,
    keep: 'has tickets',
  });
  const back = () => {
    logTap('More');
    return wayBackTo(BackDestination, 'None');
  };
  // Passes two destinations: the topic screen returns to this menu, and gives it back its own
  // `BackDestination`. Opened from `More`, the menu is again one that leads back to `More`.
  const NewSubmissionOnClick = () => {
    logTap('New Submission');
    return to(Type, { BackDestination: 'BOKMenu', BackDestination2: BackDestination });
  };
  // `From: 1` is the list's code for having been opened from this menu.
  const MySubmissionsOnClick = () => {
    logTap('My Submission');
    return to(YourSubmissions, { From: 1 });
  };
  return (
    <Page title={t.title} page_title="BOKMenu" back={back}>
      <ul class="list">
        <li>
          <button type="button" onClick={NewSubmissionOnClick}>
            <Icon name="edit" />
            <span class="stack tight">
              {t.newSubmission}
              <small class="hint">{t.newHint}</small>
            </span>
          </button>
        </li>
        <li>
          <button type="button" onClick={MySubmissionsOnClick}>
            <Icon name="chat" />
            <span class="stack tight">
              {t.submissions}
              <small class="hint">{answer.value?.Result === false ? t.none : t.submissionsHint}</small>
            </span>
          </button>
        </li>
      </ul>
    </Page>
  );
}
