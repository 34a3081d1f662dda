import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { FieldRule } from '../form/fields/FieldRule.ts';
import { findStoreEntry } from '../form/fields/storeEntries.ts';
import { type SubmittedField, submittedFields } from './submittedFields.ts';
import { GetSubmittedFields, GetSubmittedParentItem, GetSubmittedTicket } from './submittedFormCalls.ts';

const t = texts({
  'pl-PL': { reason: 'Powód kontaktu', report: 'Rodzaj zgłoszenia', store: 'Sklep' },
  'en-001': { reason: 'Reason for contact', report: 'Kind of report', store: 'Store' },
});

interface Inputs {
  /** The ticket's topic. */
  ItemId: number;
  Ticket_ID: string;
}

async function load(inputs: Inputs): Promise<SubmittedField[]> {
  const [{ Response: ticket }, fields, { Response: parent }] = await Promise.all([
    GetSubmittedTicket(inputs),
    GetSubmittedFields(inputs),
    GetSubmittedParentItem(inputs),
  ]);
  const store = await findStoreEntry(ticket.StoreCode);
  const visibility = FieldRule(fields.Response);
  const parentName = Zivrana.LanguageId.peek() === Language.PL ? parent.Name_PL : parent.Name_EN;
  return [
    { label: t.reason, text: ticket.WhyamIcontactingBOK || parentName },
    ...(ticket.Reporttype ? [{ label: t.report, text: ticket.Reporttype }] : []),
    ...(visibility.StoreName.IsVisible ? [{ label: t.store, text: store?.Text ?? ', ' }] : []),
    ...submittedFields(ticket, visibility),
  ];
}

/** A form as it was sent. */
export function TicketFormDisabled({ ItemId, Ticket_ID }: Inputs) {
  const fields = useData(() => load({ ItemId, Ticket_ID }), { inputs: [ItemId, Ticket_ID] });
  return (
    <div class="stack">
      {fields.value?.map(({ label, text }) => (
        <CustomAnimatedLabel key={label} Label={label}>
          <input value={text} disabled />
        </CustomAnimatedLabel>
      ))}
    </div>
  );
}
