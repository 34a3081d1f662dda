import { useRef } from 'preact/hooks';
import type { Onward } from '../../runtime/work/Way.ts';

/** In pixels. A shorter movement counts as a tap. */
const least = 50;

/** The handlers of an element that answers swipes. */
export function useSwipe({ left, right }: { left(): Onward; right(): Onward }) {
  const start = useRef(0);
  return {
    onPointerDown: (event: PointerEvent) => {
      start.current = event.clientX;
    },
    onPointerUp: (event: PointerEvent) => {
      const way = event.clientX - start.current;
      if (Math.abs(way) < least) return undefined;
      return way < 0 ? left() : right();
    },
  };
}
