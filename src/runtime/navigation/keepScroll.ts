import { currentPlace } from './navigation.ts';
import { keyHere } from './useKept.ts';

interface Position {
  top: number;
  left: number;
  /** Where on the display the control stood that had a keyboard's focus. */
  control?: DOMRect | undefined;
}

const positions = new Map<string, Position>();

/** How long a list may take to be as long as it was, in milliseconds. Whoever touches the screen ends the wait. */
const patience = 10_000;
/** What stands above the place may still come or go for so long, and push it away. */
const unrest = 2_000;

/** Gives the focus to what stands where it was. False as long as nothing does. */
function focusAt(element: Element, { x, y, width, height }: DOMRect): boolean {
  const there = document.elementFromPoint(x + width / 2, y + height / 2)?.closest<HTMLElement>('a, button');
  if (!there || !element.contains(there)) return false;
  there.focus({ preventScroll: true });
  return true;
}

function scrollBack(element: Element, { top, left, control }: Position): void {
  const start = performance.now();
  const touched = new AbortController();
  for (const event of ['pointerdown', 'wheel', 'keydown'])
    addEventListener(event, () => touched.abort(), { once: true, signal: touched.signal, capture: true });
  const tryAgain = () => {
    if (touched.signal.aborted) return;
    element.scrollTo({ top, left, behavior: 'instant' });
    const isThere = element.scrollTop >= top - 1 && element.scrollLeft >= left - 1;
    if (isThere && control && focusAt(element, control)) control = undefined;
    const waited = performance.now() - start;
    if (waited > (isThere ? unrest : patience) || !element.isConnected) touched.abort();
    else requestAnimationFrame(tryAgain);
  };
  tryAgain();
}

/**
 * Whoever comes back to a screen finds its lists where they left them, and with a keyboard the control that led away.
 * For an effect: the answer has to be called while the element is still there.
 */
export function keepScroll(element: Element, name: string): () => void {
  const key = keyHere(name);
  const before = positions.get(key);
  // A list at its beginning stays there by itself, and what has to be seen stands there.
  const isLeft = before && (before.top || before.left || before.control);
  if (isLeft && currentPlace.peek()?.isReturn && !element.querySelector('[data-has-to-be-seen]'))
    scrollBack(element, before);
  return () => {
    const control = element.querySelector(':is(a, button):focus-visible')?.getBoundingClientRect();
    positions.set(key, { top: element.scrollTop, left: element.scrollLeft, control });
  };
}
