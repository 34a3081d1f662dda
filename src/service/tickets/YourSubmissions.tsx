/*
 * Frames the list of tickets with a back button and a button for a new submission. `From` is a
 * number carried in the screen's inputs, and `ways` turns it into both the destination of the back
 * button and the name that is logged. Taps on a ticket go through `TicketsList` and come back here
 * as navigation.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { to, upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Help } from '../../screens/menu.ts';
import { BOKMenu, FormSaved, Ticket, Type } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { TicketsList } from './TicketsList.tsx';

const t = texts({
  'pl-PL': { title: 'Moje zgłoszenia', create: 'Nowe zgłoszenie' },
  'en-001': { title: 'My submissions', create: 'New submission' },
});

/** The ways back, by where the list was opened from. */
const ways: Record<number, { name: string; open(): Onward }> = {
  1: { name: 'BokMenu', open: () => upTo(BOKMenu, { BackDestination: 'More' }) },
  2: { name: 'SavedForm', open: () => upTo(FormSaved) },
  3: { name: 'Contact', open: () => upTo(Type, { BackDestination: 'BOKMenu' }) },
};

export function YourSubmissions({ From }: { From: number }) {
  const BackOnClick = () => {
    // A number that `ways` does not have still leads somewhere: `From` 7 is logged as "from 7" and
    // opens `Help`.
    const { name, open } = ways[From] ?? { name: String(From), open: () => upTo(Help) };
    logTap(`Your Submission, from ${name}`);
    return open();
  };
  // The topic screen is told that it was opened from here. Its back button then returns with
  // `From: 1`, whatever `From` was before.
  const CreateNewSubmissionOnClick = () => {
    logTap('BOK Type');
    return to(Type, { BackDestination: 'YourSubmissions' });
  };
  return (
    <Page
      title={t.title}
      page_title="MyTickets"
      back={BackOnClick}
      bottom={
        <button type="button" class="btn btn-primary" onClick={CreateNewSubmissionOnClick}>
          {t.create}
        </button>
      }
    >
      <TicketsList
        LanguageId={Zivrana.LanguageId.value}
        EventGoToTicket={(Ticket_ID) => to(Ticket, { Ticket_ID })}
      />
    </Page>
  );
}
