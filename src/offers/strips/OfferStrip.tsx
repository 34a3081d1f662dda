import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import { texts } from '../../runtime/texts.ts';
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

/** A row of cards that one pushes sideways. Without anything to show, and nothing to wait for, it is not there. */
export function OfferStrip<Row>(props: OfferStripProps<Row>) {
  const { title, rows, isAwaited, Size, first, ShowAll, children } = props;
  const heading = useId();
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
            {rows.map(children)}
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
