import { useSignal } from '@preact/signals';
import { texts } from '../../runtime/values/texts.ts';
import type { TicketsRec } from '../ticketRecords.ts';
import { TicketFormDisabled } from './TicketFormDisabled.tsx';

const t = texts({
  'pl-PL': { form: 'Twój formularz' },
  'en-001': { form: 'Your form' },
});

/** The form as it was sent. It is loaded when the customer opens it. */
export function SubmittedForm({ ticket }: { ticket: TicketsRec }) {
  const wasOpened = useSignal(false);
  return (
    <details class="card" onToggle={() => (wasOpened.value = true)}>
      <summary>{t.form}</summary>
      {wasOpened.value && <TicketFormDisabled ItemId={ticket.ItemsId} Ticket_ID={String(ticket.Id)} />}
    </details>
  );
}
