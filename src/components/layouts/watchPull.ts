import { type Point, pointOf } from '../pointOf.ts';

interface Pull {
  /** The content has been pulled down by so many pixels. */
  moved(distance: number): void;
  released(): void;
}

const isScrolled = (from: Element, to: Element): boolean =>
  from.scrollTop > 0 || (from !== to && !!from.parentElement && isScrolled(from.parentElement, to));

/** The content follows ever more slowly, and never goes further than this. */
const farthest = 140;
const resist = (distance: number) => farthest * (1 - Math.exp(-distance / (farthest * 1.4)));

/** Watches for a finger that pulls the content down from its very top. All other gestures are left to the browser. */
export function watchPull(scroller: HTMLElement, { moved, released }: Pull): () => void {
  let start: Point | undefined;
  let isPulling = false;

  const begin = ({ touches: [finger, other], target }: TouchEvent) => {
    start = finger && !other && !isScrolled(target as Element, scroller) ? pointOf(finger) : undefined;
  };

  const move = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.y;
    // The first movement decides whether it is a pull.
    if (!isPulling && (down <= 0 || Math.abs(finger.clientX - start.x) > down || !event.cancelable)) {
      start = undefined;
      return;
    }
    isPulling = true;
    event.preventDefault();
    moved(resist(Math.max(0, down)));
    // When the finger moves back up beyond its start, the content scrolls as usual.
    scroller.scrollTop = -Math.min(0, down);
  };

  const end = () => {
    start = undefined;
    if (isPulling) released();
    isPulling = false;
  };

  const listening = new AbortController();
  const { signal } = listening;
  scroller.addEventListener('touchstart', begin, { passive: true, signal });
  scroller.addEventListener('touchmove', move, { passive: false, signal });
  scroller.addEventListener('touchend', end, { signal });
  scroller.addEventListener('touchcancel', end, { signal });
  return () => listening.abort();
}
