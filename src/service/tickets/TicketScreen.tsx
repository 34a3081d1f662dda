/*
 * Wraps a ticket's conversation in a page and decides what follows a sent reply.
 */
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { YourSubmissions } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { Ticket } from './Ticket.tsx';

const t = texts({
  'pl-PL': { title: 'Zgłoszenie', sent: 'Twoja odpowiedź została wysłana.' },
  'en-001': { title: 'Submission', sent: 'Your reply has been sent.' },
});

/**
 * Confirms the reply, then goes up to the list. `From: 1` makes the list's own back button lead to
 * the customer service menu.
 */
const RedirectAfterSaving = () => {
  showFeedback(t.sent, FeedbackMessage_Type.Success);
  return upTo(YourSubmissions, { From: 1 });
};

export const TicketScreen = ({ Ticket_ID }: { Ticket_ID: number }) => (
  <Page title={t.title} page_title="Ticket">
    <Ticket Ticket_ID={Ticket_ID} RedirectAfterSaving={RedirectAfterSaving} />
  </Page>
);
