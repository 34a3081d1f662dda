import { toAddress } from '../../runtime/navigation/navigation.ts';
import { readAddress } from '../../runtime/navigation/screen.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Form } from '../../screens/service.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { Drafts, isBegun } from '../drafts.ts';
import './topics.css';

const t = texts({
  'pl-PL': { unsent: 'Niewysłane zgłoszenie' },
  'en-001': { unsent: 'Not sent yet' },
});

/** The way back to what was begun and not sent. */
export function UnsentComplaints() {
  const complaints = Drafts.value.filter(
    (draft) => isBegun(draft) && readAddress(draft.Address)?.screen.name === Form.name,
  );
  return complaints.map(({ Address, Ticket }) => (
    <button type="button" key={Address} class="card row unsent" onClick={() => toAddress(Address)}>
      <Icon name="edit" />
      <span class="grow">
        <b>{t.unsent}</b>
        <small class="hint">{Ticket.Content || Ticket.Exactnameoftheproduct}</small>
      </span>
    </button>
  ));
}
