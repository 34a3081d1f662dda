import { logTap } from '../../common/analytics/logTap.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { BOKMenu, Ticket, Type } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { Zivrana } from '../../store/Zivrana.ts';
import { openHelp, openWalletDetails } from '../openScreens.ts';
import { TicketsList } from './TicketsList.tsx';

const t = texts({
  'pl-PL': { title: 'Moje zgłoszenia', create: 'Nowe zgłoszenie' },
  'en-001': { title: 'My submissions', create: 'New submission' },
});

/** The ways back, by where the list was opened from. */
const ways: Record<number, { name: string; open(): unknown }> = {
  1: { name: 'BokMenu', open: () => navigate(BOKMenu, { BackDestination: 'More' }, 'SlideFromLeft') },
  2: { name: 'SavedForm', open: openWalletDetails },
  3: { name: 'Contact', open: () => navigate(Type, { BackDestination: 'BOKMenu' }, 'SlideFromLeft') },
};

export function YourSubmissions({ From }: { From: number }) {
  const BackOnClick = () => {
    const { name, open } = ways[From] ?? { name: String(From), open: openHelp };
    logTap(`Your Submission, from ${name}`);
    return open();
  };
  const CreateNewSubmissionOnClick = () => {
    logTap('BOK Type');
    return navigate(Type, { BackDestination: '' });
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
        EventGoToTicket={(Ticket_ID) => navigate(Ticket, { Ticket_ID })}
      />
    </Page>
  );
}
