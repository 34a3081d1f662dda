import type { RefObject } from 'preact';
import { useContext, useEffect } from 'preact/hooks';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { forPlace } from '../../runtime/work/run.ts';

/** How far ahead, in heights of the screen, so that the next page is there before the finger is. */
const ahead = 0.5;

/** Tells when the shopper scrolls near the end of a list, again and again. `end` is what follows the list. */
export function useScrollEnd(end: RefObject<HTMLElement | null>, OnScrollEnding: () => unknown): void {
  const at = useContext(OwnPlace);
  useEffect(() => {
    const check = ({ target }: Event) => {
      const place = end.current;
      const isOwn = place && (target as Node).contains(place);
      if (isOwn && place.getBoundingClientRect().top < innerHeight * (1 + ahead))
        void forPlace(at, OnScrollEnding);
    };
    // Scrolling does not bubble: it is heard on its way down to whatever scrolls.
    const settings = { capture: true, passive: true };
    document.addEventListener('scroll', check, settings);
    return () => document.removeEventListener('scroll', check, settings);
  }, [end, OnScrollEnding, at]);
}
