interface Pull {
  /** The finger has drawn the content down this far, in pixels on the screen. */
  moved(distance: number): void;
  released(): void;
}

const isScrolled = (from: Element, to: Element): boolean =>
  from.scrollTop > 0 || (from !== to && !!from.parentElement && isScrolled(from.parentElement, to));

/** The further the finger, the heavier the content: it never goes further than this. */
const farthest = 140;
const resist = (distance: number) => farthest * (1 - Math.exp(-distance / (farthest * 1.4)));

/**
 * Watches for a finger that draws the content down from its very top. Whatever else a finger does is left to
 * the browser: scrolling, sideways strips, two fingers.
 */
export function watchPull(scroller: HTMLElement, { moved, released }: Pull): () => void {
  let start: Touch | undefined;
  let isPulling = false;

  const begin = ({ touches, target }: TouchEvent) => {
    start = touches.length === 1 && !isScrolled(target as Element, scroller) ? touches[0] : undefined;
  };

  const move = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.clientY;
    // The first movement decides whose gesture it is.
    if (!isPulling && (down <= 0 || Math.abs(finger.clientX - start.clientX) > down || !event.cancelable)) {
      start = undefined;
      return;
    }
    isPulling = true;
    event.preventDefault();
    moved(resist(Math.max(0, down)));
    // A finger that goes back up beyond where it began scrolls, as it would have.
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
