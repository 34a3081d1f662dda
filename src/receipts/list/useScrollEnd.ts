import type { RefObject } from 'preact';
import { useContext, useEffect } from 'preact/hooks';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { forPlace } from '../../runtime/work/run.ts';

/** How far before the end, in heights of the screen, so that the next page is there in time. */
const ahead = 0.5;

/** Calls `OnScrollEnding` at each scrolling near the end of a list. `end` is the element that follows the list. */
export function useScrollEnd(end: RefObject<HTMLElement | null>, OnScrollEnding: () => unknown): void {
  const at = useContext(OwnPlace);
  useEffect(() => {
    const check = ({ target }: Event) => {
      const place = end.current;
      const isOwn = place && (target as Node).contains(place);
      if (isOwn && place.getBoundingClientRect().top < innerHeight * (1 + ahead))
        void forPlace(at, OnScrollEnding);
    };
    // Scroll events do not bubble, so the document listens to them in the capture phase.
    const settings = { capture: true, passive: true };
    document.addEventListener('scroll', check, settings);
    return () => document.removeEventListener('scroll', check, settings);
  }, [end, OnScrollEnding, at]);
}
