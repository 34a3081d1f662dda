/*
 * Shows a spinner and a short text, marked as a status for screen readers.
 */
import { texts } from '../runtime/texts.ts';

const t = texts({
  'pl-PL': { loggingIn: 'Logujemy Cię…' },
  'en-001': { loggingIn: 'Signing you in…' },
});

export const LoggingIn = () => (
  <div class="logging-in" role="status">
    <span class="spinner" />
    {t.loggingIn}
  </div>
);
