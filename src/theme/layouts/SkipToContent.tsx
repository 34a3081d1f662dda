import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { skip: 'Przejdź do treści' }, 'en-001': { skip: 'Skip to content' } });

/** The first thing that a keyboard reaches: it leads past the header. */
export function SkipToContent() {
  return (
    <button
      type="button"
      class="btn header-help visually-hidden"
      onClick={({ currentTarget }) => currentTarget.closest('.layout')?.querySelector('main')?.focus()}
    >
      {t.skip}
    </button>
  );
}
