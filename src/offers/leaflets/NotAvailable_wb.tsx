import { texts } from '../../runtime/values/texts.ts';
import './notAvailable.css';

const t = texts({
  'pl-PL': { notAvailable: 'Ta treść jest teraz niedostępna.' },
  'en-001': { notAvailable: 'This is not available at the moment.' },
});

/** Says that a content cannot be shown. */
export function NotAvailable_wb() {
  return (
    <div class="not-available">
      <svg class="icon" viewBox="0 0 24 24" aria-hidden="true">
        <path d="M12 6.5C10 5.1 7 4.5 3.5 4.5v13c3.5 0 6.5.6 8.5 2 2-1.4 5-2 8.5-2v-13c-3.5 0-6.5.6-8.5 2ZM12 6.5v13M3 21 21 3" />
      </svg>
      <p>{t.notAvailable}</p>
    </div>
  );
}
