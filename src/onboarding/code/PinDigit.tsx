import { typedDigits } from './typedDigits.ts';

interface PinDigitProps {
  /** What the box holds: one digit, or nothing. */
  Digit: string;
  label: string;
  /** The last code was refused. */
  isWrong: boolean;
  /** Whether the box can be typed into now. */
  isNext: boolean;
  /** A digit was typed; or the whole code was pasted or filled in by the phone. */
  DigitEntered(digits: string): Promise<void>;
  /** The shopper has pressed delete, also in an empty box. */
  GoBack(): unknown;
  onFocus(): unknown;
}

/** One box of a code. */
export function PinDigit(props: PinDigitProps) {
  const { Digit, label, isWrong, isNext, DigitEntered, GoBack, onFocus } = props;
  const takeInput = (field: HTMLInputElement) => {
    const { value } = field;
    // Undoes what the browser has typed: the field shows the code's own digit, which `DigitEntered` changes.
    field.value = Digit;
    if (!value) return GoBack();
    const digits = typedDigits(value, Digit);
    return digits ? DigitEntered(digits) : undefined;
  };
  /**
   * Deleting in an empty field changes nothing, so only the key press tells of it. Few phones name the key: hence two
   * events.
   */
  const deletesNothing = (event: Event, isDeletion: boolean) => {
    if (Digit || !isDeletion) return;
    event.preventDefault();
    GoBack();
  };
  return (
    <input
      class="pin-digit"
      aria-label={label}
      aria-invalid={isWrong}
      inputMode="numeric"
      autoComplete="one-time-code"
      tabIndex={isNext ? 0 : -1}
      value={Digit}
      onFocus={(event) => {
        event.currentTarget.select();
        onFocus();
      }}
      onInput={(event) => takeInput(event.currentTarget)}
      onKeyDown={(event) => deletesNothing(event, event.key === 'Backspace')}
      onBeforeInput={(event) => deletesNothing(event, event.inputType.startsWith('delete'))}
    />
  );
}
