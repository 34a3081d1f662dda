import { useId } from 'preact/hooks';
import { texts } from '../../../runtime/values/texts.ts';
import { PreferredFormContact } from '../../ticketRecords.ts';

const t = texts({
  'pl-PL': { [PreferredFormContact.Email]: 'E-mailem', [PreferredFormContact.Phone]: 'Telefonicznie' },
  'en-001': { [PreferredFormContact.Email]: 'By email', [PreferredFormContact.Phone]: 'By phone' },
});

interface ContactChoiceProps {
  label: string;
  chosen: PreferredFormContact | 0;
  describedBy: string | undefined;
  enter(chosen: PreferredFormContact): void;
}

/** Whether the customer service replies by email or by phone. */
export function ContactChoice({ label, chosen, describedBy, enter }: ContactChoiceProps) {
  const name = useId();
  return (
    <fieldset class={describedBy && 'not-valid'} aria-describedby={describedBy}>
      <legend>{label}</legend>
      {Object.values(PreferredFormContact).map((way) => (
        <label key={way}>
          <input type="radio" name={name} checked={way === chosen} onChange={() => enter(way)} />
          {t[way]}
        </label>
      ))}
    </fieldset>
  );
}
