import type { ComponentChildren } from 'preact';
import { useEffect, useMemo, useRef, useState } from 'preact/hooks';
import { turns } from '../../runtime/work/turns.ts';

/** As many as fit on a wide phone, and one more. */
const firstCards = 4;
const cardsInAFrame = 8;
/** Further cards are drawn only when the shopper scrolls near the last one. */
const cardsAhead = 56;
/** How near, in pixels. */
const nearness = '2500px';

const oneByOne = turns();
const nextFrame = () => new Promise(requestAnimationFrame);

/** When the latest list appeared. The lists of a page appear shortly after each other. */
let lastList = 0;
/** After so many milliseconds without another list, all of them are there. */
const calm = 100;

/** How many of the cards to draw by now. */
function useCardCount(all: number): number {
  const [count, setCount] = useState(firstCards);
  useEffect(() => {
    let isWanted = true;
    lastList = performance.now();
    void oneByOne(async () => {
      while (isWanted && performance.now() < lastList + calm) await nextFrame();
      for (let drawn = count; isWanted && drawn < all; drawn += cardsInAFrame) {
        await nextFrame();
        setCount((before) => Math.max(before, drawn + cardsInAFrame));
      }
    });
    return () => {
      isWanted = false;
    };
  }, [all]);
  return count;
}

/** An invisible item behind the last card. Calls `onNear` when the shopper scrolls near it. */
function End({ onNear }: { onNear(): void }) {
  const place = useRef<HTMLLIElement>(null);
  useEffect(() => {
    if (!place.current) return;
    const root = place.current.closest('.layout');
    const tell = ([entry]: IntersectionObserverEntry[]) => entry?.isIntersecting && onNear();
    const observer = new IntersectionObserver(tell, { root, rootMargin: nearness });
    observer.observe(place.current);
    return () => observer.disconnect();
  }, []);
  return <li ref={place} aria-hidden="true" />;
}

interface InPortionsProps<Row> {
  rows: readonly Row[];
  /** Draws the card of a row. */
  children(row: Row, at: number): ComponentChildren;
}

/**
 * The cards of a list: the first ones at once, and the others in small portions as soon as every list of the page has its
 * first ones. So the page is there quickly, and never too busy for a tap.
 */
export function InPortions<Row>({ rows, children: draw }: InPortionsProps<Row>) {
  const [wanted, setWanted] = useState(cardsAhead);
  const count = useCardCount(Math.min(rows.length, wanted));
  // Cards that are there already are not drawn again with the next portion.
  const cards = useMemo<ComponentChildren[]>(() => [], [rows, draw]);
  for (const row of rows.slice(cards.length, count)) cards.push(draw(row, cards.length));
  const hasMore = count >= wanted && count < rows.length;
  return (
    <>
      {cards}
      {hasMore && <End key={count} onNear={() => setWanted(count + cardsAhead)} />}
    </>
  );
}
