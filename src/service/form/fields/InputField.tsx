import { useSignal } from '@preact/signals';
import { useId } from 'preact/hooks';
import { CustomAnimatedLabel } from '../../../components/forms/CustomAnimatedLabel.tsx';
import { texts } from '../../../runtime/values/texts.ts';
import type { TicketsRec } from '../../ticketRecords.ts';
import { problemOf } from '../complaint/problemOf.ts';
import { ContactChoice } from './ContactChoice.tsx';
import { fieldTexts } from './fieldTexts.ts';
import type { FormInput } from './formInputs.ts';
import { TextInput } from './TextInput.tsx';

const t = texts({
  'pl-PL': {
    missing: 'Uzupełnij to pole.',
    notChosen: 'Wybierz jedną z odpowiedzi.',
    notGiven: 'Zaznacz, aby wysłać zgłoszenie.',
    noEmail: 'Sprawdź adres. Powinien wyglądać tak: anna@poczta.pl',
    noPhone: 'Sprawdź numer. Powinien mieć co najmniej 9 cyfr.',
    notYet: 'Ten dzień jeszcze nie nadszedł.',
    optional: (label: string) => `${label} (opcjonalnie)`,
  },
  'en-001': {
    missing: 'Please fill this in.',
    notChosen: 'Please choose one of the answers.',
    notGiven: 'Please tick this to send your submission.',
    noEmail: 'Please check the address. It should look like this: anna@mail.com',
    noPhone: 'Please check the number. It should have at least 9 digits.',
    notYet: 'This date is in the future.',
    optional: (label: string) => `${label} (optional)`,
  },
});

const missing: Partial<Record<FormInput['kind'], 'notChosen' | 'notGiven'>> = {
  contact: 'notChosen',
  consent: 'notGiven',
};

interface InputFieldProps {
  input: FormInput;
  ticket: TicketsRec;
  /** The customer has tried to go on: from then on, empty mandatory fields are marked too. */
  isChecked?: boolean;
  suggestions?: readonly string[];
  change?(columns: Partial<TicketsRec>): void;
}

/** A field of the form, with a message below it when its value is wrong. */
export function InputField({ input, ticket, isChecked, suggestions, change }: InputFieldProps) {
  const { name, kind, isMandatory, isFixed } = input;
  const id = useId();
  const isLeft = useSignal(false);
  const problem = isFixed ? undefined : problemOf(input, ticket);
  const isTold = problem && (isChecked || (isLeft.value && problem !== 'missing'));
  const enter = (value: unknown) => change?.({ [name]: value });
  const label = fieldTexts[name];
  const describedBy = isTold ? id : undefined;
  const common = { label, describedBy, enter };
  return (
    <div class="field">
      {kind === 'consent' && <Consent {...common} isGiven={Boolean(ticket[name])} />}
      {kind === 'contact' && <ContactChoice {...common} chosen={ticket.PreferredFormContactId} />}
      {kind !== 'consent' && kind !== 'contact' && (
        <CustomAnimatedLabel Label={isMandatory || isFixed ? label : t.optional(label)} IsValid={!isTold}>
          <TextInput
            input={input}
            value={String(ticket[name])}
            suggestions={suggestions}
            describedBy={describedBy}
            onEnter={enter}
            onLeave={() => {
              isLeft.value = true;
            }}
          />
        </CustomAnimatedLabel>
      )}
      {isTold && (
        <p class="error-text" id={id}>
          {t[(problem === 'missing' && missing[kind]) || problem]}
        </p>
      )}
    </div>
  );
}

interface ConsentProps {
  label: string;
  isGiven: boolean;
  describedBy: string | undefined;
  enter(isGiven: boolean): void;
}

const Consent = ({ label, isGiven, describedBy, enter }: ConsentProps) => (
  <label>
    <input
      type="checkbox"
      checked={isGiven}
      aria-describedby={describedBy}
      aria-invalid={describedBy !== undefined}
      onChange={({ currentTarget }) => enter(currentTarget.checked)}
    />
    {label}
  </label>
);
