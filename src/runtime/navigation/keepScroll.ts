import { signedInUser } from '../calls/session.ts';
import { depth } from './entries.ts';
import { currentPlace } from './navigation.ts';

interface Position {
  top: number;
  left: number;
}

const positions = new Map<string, Position>();

/** How long a list may take to be as long as it was, in milliseconds. Whoever touches the screen ends the wait. */
const patience = 10_000;
/** What stands above the place may still come or go for so long, and push it away. */
const unrest = 2_000;

function scrollBack(element: Element, { top, left }: Position): void {
  const start = performance.now();
  const touched = new AbortController();
  for (const event of ['pointerdown', 'wheel', 'keydown'])
    addEventListener(event, () => touched.abort(), { once: true, signal: touched.signal, capture: true });
  const tryAgain = () => {
    if (touched.signal.aborted) return;
    element.scrollTo({ top, left, behavior: 'instant' });
    const isThere = element.scrollTop >= top - 1 && element.scrollLeft >= left - 1;
    const waited = performance.now() - start;
    if (waited > (isThere ? unrest : patience) || !element.isConnected) touched.abort();
    else requestAnimationFrame(tryAgain);
  };
  tryAgain();
}

/**
 * Whoever comes back to a screen finds its lists where they left them. For an effect: the answer has to be
 * called while the element is still there.
 */
export function keepScroll(element: Element, name: string): () => void {
  const key = `${signedInUser.peek()} ${depth()} ${name}`;
  const before = positions.get(key);
  // A list at its beginning stays there by itself.
  if (before && (before.top || before.left) && currentPlace.peek()?.isReturn) scrollBack(element, before);
  return () => positions.set(key, { top: element.scrollTop, left: element.scrollLeft });
}
