/*
 * Shows the conversation about one ticket together with the box for replying to it. `Ticket` makes
 * one `Conversation` model for the given number and lets `useData` drive its fetching. The model's
 * signals then decide between placeholders, a not-found notice and the full view. `Messages` and
 * `Reply` share that model, whose `isSending` holds fetching back while a reply is on its way.
 */
import { untracked, useModel } from '@preact/signals';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isInFront } from '../../platform/app/appEvents.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Placeholders } from '../Placeholders.tsx';
import type { TicketsRec } from '../ticketRecords.ts';
import { Conversation } from './Conversation.ts';
import { Message } from './Message.tsx';
import { MessageInitial } from './MessageInitial.tsx';
import { NewestInView } from './NewestInView.tsx';
import { Reply } from './Reply.tsx';
import { StatusBadge } from './StatusBadge.tsx';
import { SubmittedForm } from './SubmittedForm.tsx';
import './conversation.css';

const t = texts({
  'pl-PL': { notFound: 'Nie znaleźliśmy tego zgłoszenia' },
  'en-001': { notFound: 'We could not find this submission' },
});

interface TicketProps {
  Ticket_ID: number;
  /** Called when a reply was sent. */
  RedirectAfterSaving(): Onward;
}

/** The conversation about a ticket. */
export function Ticket({ Ticket_ID, RedirectAfterSaving }: TicketProps) {
  const conversation = useModel(() => new Conversation(Ticket_ID));
  // `GetTicket` runs untracked, so the signals that it reads do not make this loader depend on
  // them. What restarts it is `isInFront` and `isSending`, which are read before the await.
  useData(async () => {
    // Also asks when the shopper comes back to the app, and after each reply.
    if (isInFront.value && !conversation.isSending.value) await untracked(conversation.GetTicket);
    return true;
  });
  const ticket = conversation.ticket.value;
  if (!ticket) return <Placeholders rows={3} height={96} />;
  // A missing ticket and a ticket without an `Id` mean different things: the first is still
  // awaited, the second was answered but not found.
  if (!ticket.Id) return <BlankSlate icon="chat" title={t.notFound} />;
  return (
    <NewestInView>
      <Messages ticket={ticket} conversation={conversation} />
      <Reply conversation={conversation} RedirectAfterSaving={RedirectAfterSaving} />
    </NewestInView>
  );
}

interface MessagesProps {
  ticket: TicketsRec;
  conversation: InstanceType<typeof Conversation>;
}

function Messages({ ticket, conversation }: MessagesProps) {
  // With no messages, `first` is undefined and `others` is empty, so the heading and the submitted
  // form stand alone.
  const [first, ...others] = conversation.messages.value;
  const LanguageId = Zivrana.LanguageId.value;
  return (
    <div class="conversation">
      <div class="row">
        <h2 class="grow">{LanguageId === Language.PL ? ticket.ItemsName_PL : ticket.ItemsName_EN}</h2>
        <StatusBadge ticket={ticket} LanguageId={LanguageId} />
      </div>
      <SubmittedForm ticket={ticket} />
      {first && <MessageInitial Message={first} />}
      {others.map((message) => (
        <Message key={message.Id} Message={message} />
      ))}
    </div>
  );
}
