/*
 * Loads the customer's tickets and draws them as a list of cards, or an invitation to write when
 * there are none. `GetCompaintList` fetches the list and also passes it to `noteAllArrived`, so
 * the drafts' sender learns which tickets the back end has. The same load is repeated when the
 * language or a draft changes, and when the customer comes back.
 */
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import type { Language } from '../../model/configuration/Language.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { useComingBack } from '../../runtime/navigation/useComingBack.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Drafts } from '../drafts.ts';
import { Placeholders } from '../Placeholders.tsx';
import { noteAllArrived } from '../sender.ts';
import { TicketComplaintItem } from './TicketComplaintItem.tsx';
import { DataActionGetCompaintList } from './ticketCalls.ts';

const t = texts({
  'pl-PL': { none: 'Nie masz jeszcze zgłoszeń', hint: 'Gdy do nas napiszesz, odpowiedź znajdziesz tutaj.' },
  'en-001': {
    none: 'You have no submissions yet',
    hint: 'When you write to us, you’ll find the answer here.',
  },
});

interface TicketsListProps {
  LanguageId: Language;
  EventGoToTicket(TicketID_In: number): Onward;
}

/** Everything that the customer has written to the customer service. */
export function TicketsList({ LanguageId, EventGoToTicket }: TicketsListProps) {
  const GetCompaintList = async () => {
    // Loads the list again when a draft changes, since that one may just have been sent.
    Drafts.value;
    // `Drafts.value` has to be read before this await: signals are tracked only during the
    // synchronous part of a function, so a later read would not cause a reload.
    const { Response } = await DataActionGetCompaintList({ LanguageId });
    noteAllArrived(Response);
    return Response;
  };
  const answer = useData(GetCompaintList, { inputs: [LanguageId], keep: 'tickets' });
  // Customer service may have answered, or the customer written from another phone.
  useComingBack(() => answer.value && answer.refresh());
  const tickets = answer.value;
  // An absent list is not an empty one. After a failure nothing is drawn here, before an answer
  // the placeholders stand in, and only an answered list of length 0 reaches the notice below.
  if (!tickets) return answer.failed.value ? null : <Placeholders rows={3} height={104} />;
  if (!tickets.length)
    return (
      <BlankSlate icon="chat" title={t.none}>
        <p>{t.hint}</p>
      </BlankSlate>
    );
  // A list that is already there stays visible during a refresh; `aria-busy` tells assistive
  // technology that it is being updated.
  return (
    <ul class="stack" aria-busy={answer.pending.value}>
      {tickets.map((ticket) => (
        <li key={ticket.Id}>
          <TicketComplaintItem
            ItemComplaints={ticket}
            LanguageId={LanguageId}
            EventGoToTicket={EventGoToTicket}
          />
        </li>
      ))}
    </ul>
  );
}
