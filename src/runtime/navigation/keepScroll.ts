import { currentPlace } from './navigation.ts';
import { keyHere } from './useKept.ts';

interface Position {
  top: number;
  left: number;
  /** Where on the display the control stood that led away. */
  control?: DOMRect | undefined;
}

const positions = new Map<string, Position>();

/**
 * The control that was tapped last. Its focus would not tell: a screen reader's tap is none of a keyboard, and on an
 * iPhone it gives a button no focus at all.
 */
let tapped: Element | null = null;
const noteTapped = ({ target }: Event) => {
  // What lies in a dialog is not there for whoever comes back; what has opened it is.
  if (!(target as Element).closest('dialog')) tapped = (target as Element).closest('a, button');
};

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
    const isDone = !control && !top && !left;
    if (isDone || waited > (isThere ? unrest : patience) || !element.isConnected) touched.abort();
    else requestAnimationFrame(tryAgain);
  };
  tryAgain();
}

/**
 * Brings a list back to where it was when the shopper left the screen, and the focus to the control that led away:
 * there a keyboard and a screen reader go on. Gives the clean-up of the effect that calls it, which has to run while
 * the element is still there.
 */
export function keepScroll(element: Element, name: string): () => void {
  const key = keyHere(name);
  const before = positions.get(key);
  // A list that was left at its beginning is there by itself. What has to be seen must not be scrolled away.
  const isLeft = before && (before.top || before.left || before.control);
  if (isLeft && currentPlace.peek()?.isReturn && !element.querySelector('[data-has-to-be-seen]'))
    scrollBack(element, before);
  element.addEventListener('click', noteTapped, { capture: true });
  return () => {
    const control = element.contains(tapped) ? tapped?.getBoundingClientRect() : undefined;
    positions.set(key, { top: element.scrollTop, left: element.scrollLeft, control });
  };
}
