import { useLayoutEffect, useRef } from 'preact/hooks';
import type { LocalSearchCategoryRec } from '../../../phoneData/leaflets/LocalSearchCategory.ts';
import { keepScroll } from '../../../runtime/navigation/keepScroll.ts';
import { texts } from '../../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { categories: 'Kategorie' }, 'en-001': { categories: 'Categories' } });

interface CategoryChipsProps {
  categories: readonly LocalSearchCategoryRec[];
  /** The chosen one; 0 for none. */
  chosenId: number;
  choose(SearchCategoryId: number): void;
}

/** The categories in a row, with the chosen one in view and in its own colours, if it has any. */
export function CategoryChips({ categories, chosenId, choose }: CategoryChipsProps) {
  const row = useRef<HTMLFieldSetElement>(null);
  useLayoutEffect(() => {
    if (!row.current) return;
    row.current
      .querySelector('[aria-pressed="true"]')
      ?.scrollIntoView({ block: 'nearest', inline: 'center' });
    return keepScroll(row.current, 'categories');
  }, []);
  return (
    <fieldset ref={row} class="chips leaflet-categories" aria-label={t.categories}>
      {categories.map(({ Id, SearchCategoryId, Label, BackgroundColor, TextColor }) => {
        const isChosen = SearchCategoryId === chosenId;
        const colours =
          isChosen && BackgroundColor
            ? { background: BackgroundColor, color: TextColor }
            : { background: 'var(--color-neutral-3)', color: 'var(--color-neutral-8)' };
        return (
          <button
            key={Id}
            type="button"
            class="chip"
            aria-pressed={isChosen}
            style={colours}
            onClick={() => choose(SearchCategoryId)}
          >
            {Label}
          </button>
        );
      })}
    </fieldset>
  );
}
