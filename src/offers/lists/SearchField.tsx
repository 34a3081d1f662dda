import type { ComponentProps } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { open: 'Szukaj', close: 'Zakończ szukanie' },
  'en-001': { open: 'Search', close: 'Close search' },
});

/** The search in a page's header. It takes the focus only while it is empty: a shopper who comes back to its finds wants no keyboard. */
export function SearchField(props: ComponentProps<typeof ZivranaSearch>) {
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!props.TextVar) place.current?.querySelector('input')?.focus();
  }, []);
  return (
    <div ref={place}>
      <ZivranaSearch {...props} />
    </div>
  );
}

export const SearchButton = ({ isOpen, onClick }: { isOpen: boolean; onClick(): void }) => (
  <button type="button" class="btn-icon" aria-expanded={isOpen} onClick={onClick}>
    <Icon name={isOpen ? 'chevronUp' : 'search'} label={isOpen ? t.close : t.open} />
  </button>
);
