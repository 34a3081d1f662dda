import { useSignalEffect } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useId, useLayoutEffect, useRef } from 'preact/hooks';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import { keepScroll } from '../../runtime/navigation/keepScroll.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { InPortions } from './InPortions.tsx';
import './offerStrip.css';

const t = texts({
  'pl-PL': { all: 'wszystkie', skip: 'Pomiń tę listę' },
  'en-001': { all: 'See All', skip: 'Skip this list' },
});

/** Gives the focus to the first control after the list. */
const skip = (list: Element | null) =>
  [...document.querySelectorAll<HTMLElement>('a, button')]
    .find((control) => list?.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING)
    ?.focus();

interface OfferStripProps<Row> {
  title: string;
  /** Undefined until they have been read. */
  rows: readonly Row[] | undefined;
  /** The list is on its way to the phone. */
  isAwaited?: boolean;
  /** Shown when there are no rows, and none are on their way. */
  notice?: ComponentChildren;
  /** The style class that gives its cards their size. */
  Size: string;
  /** Its cards are mere pictures, and so are their placeholders. */
  isOfPictures?: boolean;
  /** The sizes of the placeholders that stand for the cards until they come. */
  placeholders?: readonly string[];
  /** Comes before the first card. */
  first?: ComponentChildren;
  /** The row keeps its place for a shopper who comes back, unless this has changed: then it begins anew. */
  occasion?: string;
  /** Draws the list item of a row. */
  children(row: Row, at: number): ComponentChildren;
  ShowAll?(): Onward;
}

/** A row of cards that scrolls sideways. */
export function OfferStrip<Row>(props: OfferStripProps<Row>) {
  const { title, rows = [], Size, occasion = '', ShowAll } = props;
  const heading = useId();
  const tiles = useRef<HTMLUListElement>(null);
  const isEmpty = !rows.length;
  const isThere = !isEmpty || !props.rows || props.isAwaited;
  // The row may be drawn later than its screen.
  const place = title + occasion;
  useLayoutEffect(() => (tiles.current ? keepScroll(tiles.current, place) : undefined), [place, isThere]);
  // Each day begins with its first offer.
  const day = useRef(currentDay.peek());
  useSignalEffect(() => {
    if (currentDay.value !== day.current) tiles.current?.scrollTo({ left: 0 });
    day.current = currentDay.value;
  });
  if (!isThere) return props.notice ? <div class={`offer-strip-notice ${Size}`}>{props.notice}</div> : null;
  return (
    // Regions must not share a name, and carousels that are still empty all have the same title.
    <section class="offer-strip" aria-labelledby={isEmpty ? undefined : heading}>
      <header>
        <h2 id={heading}>{title}</h2>
        {ShowAll && !isEmpty && (
          <button type="button" class="offer-strip-all" aria-describedby={heading} onClick={() => ShowAll()}>
            {t.all}
          </button>
        )}
        {/* A keyboard would have to pass dozens of cards, with up to three controls each. */}
        {!isEmpty && (
          <button
            type="button"
            class="btn offer-strip-skip visually-hidden"
            aria-describedby={heading}
            onClick={() => skip(tiles.current)}
          >
            {t.skip}
          </button>
        )}
      </header>
      <ul ref={tiles} class={`offer-strip-tiles ${Size}`} aria-busy={isEmpty}>
        {isEmpty ? (
          <Placeholders {...props} />
        ) : (
          <>
            {props.first}
            <InPortions rows={rows}>{props.children}</InPortions>
          </>
        )}
      </ul>
    </section>
  );
}

export const Placeholders = ({
  Size,
  isOfPictures,
  placeholders = [Size, Size],
}: Pick<OfferStripProps<never>, 'Size' | 'isOfPictures' | 'placeholders'>) => (
  <>
    {placeholders.map((CardSize) => (
      <li class={CardSize}>
        <Skeletons_Generic IsShowSkeleton IsProduct={!isOfPictures} CardSize={CardSize} />
      </li>
    ))}
  </>
);
