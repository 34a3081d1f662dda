import { useSignal } from '@preact/signals';
import { useRef } from 'preact/hooks';
import { clipboard } from '../../../platform/files/clipboard.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { useTimeout } from '../../../runtime/work/timers.ts';
import type { Onward } from '../../../runtime/work/Way.ts';
import './codeField.css';

const t = texts({
  'pl-PL': { code: 'Kod BLIK', paste: 'WKLEJ KOD', wrong: 'Kod BLIK ma 6 cyfr' },
  'en-001': { code: 'BLIK code', paste: 'PASTE THE CODE', wrong: 'A BLIK code has 6 digits' },
});

const codeLength = 6;
const boxes = Array.from({ length: codeLength }, (_, at) => at);

interface CodeFieldProps {
  /** Called at every change, with the code when it is complete, else with an empty text. */
  PinCodeTyped(PinCode: string): void;
  /** Enter was pressed. */
  confirm(): Onward;
}

/** Takes a BLIK code, typed or pasted. One field lies over the boxes that show it. */
export function CodeField({ PinCodeTyped, confirm }: CodeFieldProps) {
  const Code = useSignal('');
  const input = useRef<HTMLInputElement>(null);
  // The keyboard comes when the screen has stopped moving.
  useTimeout(() => {
    input.current?.focus({ preventScroll: true });
    input.current?.scrollIntoView({ behavior: 'smooth', block: 'end' });
  }, 300);

  const change = (value: string) => {
    // Banks write it as "123 456".
    Code.value = value.replace(/\s/g, '');
    PinCodeTyped(Code.peek().length === codeLength ? Code.peek() : '');
  };
  const pasteCode = async () => {
    const pasted = await readClipboard();
    if (pasted !== undefined) change(pasted);
  };
  const takeInput = (field: HTMLInputElement, typed: string | null) => {
    // A seventh digit is ignored. A longer text that was pasted is shown, with a message.
    if (typed?.length !== 1 || field.value.length <= codeLength) change(field.value);
    field.value = Code.peek();
  };
  const isTooLong = Code.value.length > codeLength;
  return (
    <form
      class="blick-code-container"
      onSubmit={(event) => {
        event.preventDefault();
        return confirm();
      }}
    >
      <div class="code-star-container">
        {isTooLong ? (
          <span class="code-too-long" aria-hidden="true">
            {Code}
          </span>
        ) : (
          boxes.map((at) => (
            <span key={at} class="code-star" aria-hidden="true">
              {Code.value[at]}
            </span>
          ))
        )}
        <input
          ref={input}
          aria-label={t.code}
          inputMode="numeric"
          autoComplete="off"
          value={Code}
          onInput={(event) => takeInput(event.currentTarget, event.data)}
          onSelect={({ currentTarget: { value, selectionEnd }, currentTarget }) =>
            selectionEnd !== value.length && currentTarget.setSelectionRange(value.length, value.length)
          }
        />
      </div>
      <p class="text-error" role="alert">
        {isTooLong && t.wrong}
      </p>
      <button type="button" class="btn-text" onClick={pasteCode}>
        {t.paste}
      </button>
    </form>
  );
}

/** Undefined when the phone or the shopper does not allow it: then the code has to be typed. */
async function readClipboard(): Promise<string | undefined> {
  try {
    return await (await clipboard())?.readText();
  } catch {
    return undefined;
  }
}
