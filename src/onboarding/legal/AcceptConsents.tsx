import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { accept: 'AKCEPTUJĘ', required: 'Pole wymagane' },
  'en-001': { accept: 'I ACCEPT', required: 'Required' },
});

interface AcceptConsentsProps {
  /** Everything that is required is accepted. */
  isAllowed: boolean;
  isBusy?: boolean;
  onClick(): unknown;
}

/** Below a list of consents: the way on. */
export const AcceptConsents = ({ isAllowed, isBusy = false, onClick }: AcceptConsentsProps) => (
  <>
    <button
      type="button"
      class="btn btn-primary"
      disabled={!isAllowed}
      aria-busy={isBusy}
      onClick={() => onClick()}
    >
      {t.accept}
      {isBusy && <span class="spinner" />}
    </button>
    <p class="hint">
      <b class="text-error">*</b> {t.required}
    </p>
  </>
);
