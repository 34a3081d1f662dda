/*
 * Shows the advice while its flag in `Zivrana` is set.
 */
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { OutendentApplicationWarning } from '../../shell/breaks/OutendentApplicationWarning.tsx';

/**
 * Stores the time of the confirmation along with clearing the flag. `UpdateAdvice` reads that flag
 * while rendering, so the card disappears without any state of its own.
 */
function confirm(): void {
  Zivrana.OutendentApplicationWarningConfirmAt.value = now();
  Zivrana.OutendentApplicationWarningPopup.value = false;
}

/** Recommends a newer version of the app until the shopper confirms it. */
export function UpdateAdvice() {
  if (!Zivrana.OutendentApplicationWarningPopup.value) return null;
  return (
    <section class="card stack">
      <OutendentApplicationWarning />
      <button type="button" class="btn" onClick={confirm}>
        OK
      </button>
    </section>
  );
}
