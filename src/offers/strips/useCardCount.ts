import { useEffect, useState } from 'preact/hooks';
import { turns } from '../../runtime/work/turns.ts';

/** As many as fit on a wide phone, and one more. */
const firstCards = 4;
const cardsInAFrame = 8;

const oneByOne = turns();

/**
 * How many cards of a list to draw: the first ones at once, the others in small portions when every list has
 * its first ones. So the page shows up quickly, and answers fingers all the time.
 */
export function useCardCount(all: number): number {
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
