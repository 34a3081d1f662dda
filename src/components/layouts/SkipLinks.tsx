import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { content: 'Przejdź do treści', menu: 'Przejdź do menu' },
  'en-001': { content: 'Skip to content', menu: 'Skip to the menu' },
});

interface SkipLinkProps {
  label: string;
  /** What gets the focus, as a selector within the layout. */
  target: string;
  look?: string;
}

const SkipLink = ({ label, target, look = '' }: SkipLinkProps) => (
  <button
    type="button"
    class={`btn header-help visually-hidden ${look}`}
    onClick={({ currentTarget }) =>
      currentTarget.closest('.layout')?.querySelector<HTMLElement>(target)?.focus()
    }
  >
    {label}
  </button>
);

/** The first things that a keyboard reaches: they lead past the header, and past everything to the main menu. */
export const SkipLinks = () => (
  <>
    <SkipLink label={t.content} target="main" />
    <SkipLink label={t.menu} target="nav button" look="skip-to-menu" />
  </>
);
