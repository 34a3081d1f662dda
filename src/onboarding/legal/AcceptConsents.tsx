/*
 * Draws the accept button and the note explaining the asterisk. It keeps no state: the caller
 * decides through `isAllowed` whether a tap counts, and `onClick` is called without the click
 * event.
 */
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { accept: 'AKCEPTUJĘ', required: 'Pole wymagane' },
  'en-001': { accept: 'I ACCEPT', required: 'Required' },
});

interface AcceptConsentsProps {
  /** All required documents are accepted. */
  isAllowed: boolean;
  onClick(): unknown;
}

/** The button below a list of consents. */
export const AcceptConsents = ({ isAllowed, onClick }: AcceptConsentsProps) => (
  <>
    <button type="button" class="btn btn-primary" disabled={!isAllowed} onClick={() => onClick()}>
      {t.accept}
    </button>
    <p class="hint">
      <b class="text-error">*</b> {t.required}
    </p>
  </>
);
