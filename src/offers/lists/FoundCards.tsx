import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';
import { InPortions } from '../strips/InPortions.tsx';
import { notFound } from './NothingFound.tsx';
import './offerList.css';

const t = texts({
  'pl-PL': { similar: 'Podobne oferty', seeSimilar: 'Zobacz podobne.' },
  'en-001': { similar: 'Similar offers', seeSimilar: 'See similar ones.' },
});

interface FoundCardsProps<Row> {
  /** What was searched for. */
  text: string;
  found: readonly Row[];
  similar: readonly Row[];
  /** The style class that gives the cards their size. */
  Size: string;
  /** Draws the card of an offer. */
  children(row: Row): ComponentChildren;
}

/** The cards of a list, or what a search has found there, and below it what is only similar. */
export function FoundCards<Row extends { Id: number }>(props: FoundCardsProps<Row>) {
  const { text, found, similar, Size, children } = props;
  const cards = (rows: readonly Row[]) => (
    <ul class={`offer-list ${Size}`}>
      <InPortions rows={rows}>{(row) => <li key={row.Id}>{children(row)}</li>}</InPortions>
    </ul>
  );
  return (
    <>
      {found.length > 0 && cards(found)}
      {similar.length > 0 && (
        <>
          {found.length ? (
            <h2 class="similar-offers">{t.similar}</h2>
          ) : (
            <p class="similar-offers">{`${notFound(text)}. ${t.seeSimilar}`}</p>
          )}
          {cards(similar)}
        </>
      )}
    </>
  );
}
