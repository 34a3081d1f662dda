/*
 * Renders one ticket field as a textarea or an input, and converts between the ticket's value and
 * what the browser control takes. Typed text goes out through `onEnter`, and the text shown comes
 * back in through `value`, so the caller has to store what it receives. The two directions must
 * mirror each other: the field's initial value stands for an empty control, and a date with time
 * loses its seconds on the way in and gets `:00` on the way out.
 */
import { now } from '../../../runtime/values/dateTime.ts';
import { TicketsRec } from '../../ticketRecords.ts';
import type { FormInput } from './formInputs.ts';

interface Attributes {
  type?: 'text' | 'date' | 'datetime-local' | 'email' | 'tel';
  inputMode?: 'numeric';
  autocomplete?: 'email' | 'tel';
  autocapitalize?: 'off';
}

interface TextInputProps {
  input: FormInput;
  value: string;
  /** What is likely to be entered. */
  suggestions?: readonly string[];
  describedBy?: string;
  onEnter(value: string): void;
  onLeave(): void;
}

const attributes: Partial<Record<FormInput['kind'], Attributes>> = {
  digits: { inputMode: 'numeric' },
  date: { type: 'date' },
  dateTime: { type: 'datetime-local' },
  email: { type: 'email', autocomplete: 'email', autocapitalize: 'off' },
  phone: { type: 'tel', autocomplete: 'tel' },
};

/**
 * Sixteen characters, so 2024-06-28T14:05:00 is shown as 2024-06-28T14:05.
 */
const toTheMinute = 'YYYY-MM-DDTHH:mm'.length;

/** The element that the phone has for this kind of text. */
export function TextInput({ input, value, suggestions, describedBy, onEnter, onLeave }: TextInputProps) {
  const { name, kind, isPast, isMandatory, isFixed } = input;
  const { type = 'text', ...more } = attributes[kind] ?? {};
  const nothing = String(TicketsRec.fields[name].initial());
  const enter = (typed: string) => {
    // An emptied control gives back the initial value; without this, a cleared date with time
    // would be stored as `:00`.
    if (!typed) onEnter(nothing);
    else onEnter(kind === 'dateTime' ? `${typed}:00` : typed);
  };
  const common = {
    value: value === nothing ? '' : value.slice(0, kind === 'dateTime' ? toTheMinute : undefined),
    disabled: isFixed,
    'aria-required': isMandatory,
    'aria-describedby': describedBy,
    onBlur: onLeave,
  };
  if (kind === 'area')
    return <textarea {...common} rows={4} onInput={({ currentTarget }) => enter(currentTarget.value)} />;
  const list = suggestions?.length ? `${name}-suggestions` : undefined;
  return (
    <>
      <input
        {...common}
        type={type}
        {...more}
        max={isPast ? now().slice(0, kind === 'date' ? 10 : toTheMinute) : undefined}
        list={list}
        onInput={({ currentTarget }) => enter(currentTarget.value)}
      />
      {list && (
        <datalist id={list}>
          {suggestions?.map((suggestion) => (
            <option key={suggestion} value={suggestion} />
          ))}
        </datalist>
      )}
    </>
  );
}
