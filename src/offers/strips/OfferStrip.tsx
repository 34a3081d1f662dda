import type { ComponentChildren } from 'preact';
import { useEffect, useId, useState } from 'preact/hooks';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import { texts } from '../../runtime/texts.ts';
import { turns } from '../../runtime/turns.ts';
import './offerStrip.css';

const t = texts({ 'pl-PL': { all: 'wszystkie' }, 'en-001': { all: 'See All' } });

interface OfferStripProps<Row> {
  title: string;
  /** Undefined until they have been read. */
  rows: readonly Row[] | undefined;
  /** More is on its way to the phone. */
  isAwaited?: boolean;
  /** The style class that gives its cards their size. */
  Size: string;
  /** Stands before the first tile. */
  first?: ComponentChildren;
  /** Draws the list item of a row. */
  children(row: Row, at: number): ComponentChildren;
  ShowAll?(): unknown;
}

const placeholders = [1, 2];

/** As many as fit on a wide phone, and one more. */
const firstCards = 4;
const cardsInAFrame = 8;

const oneByOne = turns();

/**
 * How many cards to draw: the first ones at once, the others in small portions when every list has its first
 * ones. So the page shows up quickly, and answers fingers all the time.
 */
function useCardCount(all: number): number {
  const [count, setCount] = useState(firstCards);
  useEffect(() => {
    void oneByOne(async () => {
      for (let drawn = firstCards; drawn < all; drawn += cardsInAFrame) {
        await new Promise(requestAnimationFrame);
        setCount((before) => Math.max(before, drawn + cardsInAFrame));
      }
    });
  }, [all]);
  return count;
}

/** A row of cards that one pushes sideways. Without anything to show, and nothing to wait for, it is not there. */
export function OfferStrip<Row>(props: OfferStripProps<Row>) {
  const { title, rows, isAwaited, Size, first, ShowAll, children } = props;
  const heading = useId();
  const cardCount = useCardCount(rows?.length ?? 0);
  if (rows && !rows.length && !isAwaited) return null;
  return (
    <section class="offer-strip" aria-labelledby={heading}>
      <header>
        <h2 id={heading}>{title}</h2>
        {ShowAll && rows?.length ? (
          <button type="button" class="offer-strip__all" onClick={() => ShowAll()}>
            {t.all}
          </button>
        ) : null}
      </header>
      <ul class={`offer-strip__tiles ${Size}`}>
        {rows?.length ? (
          <>
            {first}
            {rows.slice(0, cardCount).map(children)}
          </>
        ) : (
          placeholders.map((at) => (
            <li key={at}>
              <Skeletons_Generic IsShowSkeleton IsProduct />
            </li>
          ))
        )}
      </ul>
    </section>
  );
}
