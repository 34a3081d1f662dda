import { currentPlace } from './navigation.ts';
import { keyHere } from './useKept.ts';

interface Position {
  top: number;
  left: number;
  /** Where on the display the control stood that had a keyboard's focus. */
  control?: DOMRect | undefined;
}

const positions = new Map<string, Position>();

/** For how many milliseconds a list may still load until it reaches its old place. A touch ends the wait. */
const patience = 10_000;
/** For how many milliseconds the place is held after that: what loads above could push it away. */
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
 * Brings a list back to where it was when the shopper left the screen, and the focus of a keyboard to the control
 * that led away. Gives the clean-up of the effect that calls it, which has to run while the element is still there.
 */
export function keepScroll(element: Element, name: string): () => void {
  const key = keyHere(name);
  const before = positions.get(key);
  // A list that was left at its beginning is there by itself. What has to be seen must not be scrolled away.
  const isLeft = before && (before.top || before.left || before.control);
  if (isLeft && currentPlace.peek()?.isReturn && !element.querySelector('[data-has-to-be-seen]'))
    scrollBack(element, before);
  return () => {
    const control = element.querySelector(':is(a, button):focus-visible')?.getBoundingClientRect();
    positions.set(key, { top: element.scrollTop, left: element.scrollLeft, control });
  };
}
