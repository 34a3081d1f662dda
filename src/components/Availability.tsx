import { texts } from '../runtime/values/texts.ts';
import './availability.css';

const t = texts({
  'pl-PL': {
    here: 'Dostępny w Twoim sklepie',
    gone: 'Obecnie niedostępny w Twoim sklepie',
    checking: 'Sprawdzamy dostępność',
  },
  'en-001': {
    here: 'Available in your store',
    gone: 'Not available in your store at the moment',
    checking: 'Checking availability',
  },
});

/** Tells whether the customer's store has a product; `IsAvailable` is undefined while the back end is asked. */
export function Availability({ IsAvailable }: { IsAvailable?: boolean }) {
  const state = IsAvailable === undefined ? 'checking' : IsAvailable ? 'here' : 'gone';
  return (
    <p class={`availability availability-${state}`} role="status">
      {t[state]}
    </p>
  );
}
