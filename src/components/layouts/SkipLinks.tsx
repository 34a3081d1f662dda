import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { content: 'Przejdź do treści', menu: 'Przejdź do menu' },
  'en-001': { content: 'Skip to content', menu: 'Skip to the menu' },
});

interface SkipLinkProps {
  label: string;
  /** The selector of the element in the layout that gets the focus. */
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

/** The first buttons that a keyboard reaches: they lead past the header to the content, or to the main menu. */
export const SkipLinks = () => (
  <>
    <SkipLink label={t.content} target="main" />
    <SkipLink label={t.menu} target="nav button" look="skip-to-menu" />
  </>
);
