/*
 * Loads a sent form through `readSubmittedForm` and lists its labels and texts read-only, with a
 * spinner or a retry in their place until there are fields.
 */
import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { readSubmittedForm, type SentForm } from './readSubmittedForm.ts';

const t = texts({
  'pl-PL': { failed: 'Nie udało się pobrać formularza.' },
  'en-001': { failed: 'The form could not be loaded.' },
});

/** A form as it was sent. When it cannot be loaded, the conversation around it stays. */
export function TicketFormDisabled({ ItemId, Ticket_ID }: SentForm) {
  const fields = useData(() => readSubmittedForm({ ItemId, Ticket_ID }), {
    isOptional: true,
    inputs: [ItemId, Ticket_ID],
  });
  // The spinner needs both conditions: once fields are there, a further load leaves them on screen
  // instead of replacing them.
  if (fields.pending.value && !fields.value) return <div class="spinner" />;
  if (!fields.value) return <TryAgain again={fields.tryAgain}>{t.failed}</TryAgain>;
  return (
    <dl class="submitted-form">
      {fields.value.map(({ label, text }) => (
        <div key={label}>
          <dt class="hint">{label}</dt>
          <dd>{text || '–'}</dd>
        </div>
      ))}
    </dl>
  );
}
