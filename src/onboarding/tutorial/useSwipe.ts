import { useRef } from 'preact/hooks';
import type { Onward } from '../../runtime/work/Way.ts';

/** Less than this is a tap with a restless finger. */
const least = 50;

/** What an element needs to answer a finger that is drawn across it. */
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
