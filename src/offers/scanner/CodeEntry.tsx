import { useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { texts } from '../../runtime/values/texts.ts';
import { isProductCode } from './isProductCode.ts';

const t = texts({
  'pl-PL': {
    code: 'Cyfry pod kodem kreskowym',
    strange: 'Tak nie wygląda kod produktu. Sprawdź, czy są wszystkie cyfry.',
    check: 'Sprawdź cenę',
  },
  'en-001': {
    code: 'Digits below the barcode',
    strange: 'This does not look like a product code. Check that no digits are missing.',
    check: 'Check the price',
  },
});

interface CodeEntryProps {
  typedBefore: string;
  onCode(code: string): unknown;
}

/** Takes a code that is typed, such as one that the camera cannot read. */
export function CodeEntry({ typedBefore, onCode }: CodeEntryProps) {
  const isStrange = useSignal(false);
  const field = useRef<HTMLInputElement>(null);
  useEffect(() => field.current?.focus(), []);
  const check = (event: SubmitEvent) => {
    event.preventDefault();
    const typed = new FormData(event.currentTarget as HTMLFormElement).get('Input_ScanedCode');
    const code = String(typed).replace(/\s/g, '');
    isStrange.value = !isProductCode(code);
    if (!isStrange.value) return onCode(code);
  };
  return (
    <form class="stack" onSubmit={check}>
      <div class="field">
        <CustomAnimatedLabel Label={t.code} IsValid={!isStrange.value}>
          <input
            ref={field}
            name="Input_ScanedCode"
            inputMode="numeric"
            autocomplete="off"
            aria-required
            defaultValue={typedBefore}
          />
        </CustomAnimatedLabel>
        {isStrange.value && (
          <p class="error-text" role="alert">
            {t.strange}
          </p>
        )}
      </div>
      <button type="submit" class="btn btn-primary">
        {t.check}
      </button>
    </form>
  );
}
