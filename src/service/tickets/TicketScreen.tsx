import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { YourSubmissions } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { Ticket } from './Ticket.tsx';

const t = texts({ 'pl-PL': { title: 'Zgłoszenie' }, 'en-001': { title: 'Submission' } });

export const TicketScreen = ({ Ticket_ID }: { Ticket_ID: number }) => (
  <Page title={t.title} page_title="Ticket">
    <Ticket Ticket_ID={Ticket_ID} RedirectAfterSaving={() => upTo(YourSubmissions, { From: 1 })} />
  </Page>
);
