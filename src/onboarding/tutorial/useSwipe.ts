import { useRef } from 'preact/hooks';

/** Less than this is a tap with a restless finger. */
const least = 50;

/** What an element needs to answer a finger that is drawn across it. */
export function useSwipe({ left, right }: { left(): unknown; right(): unknown }) {
  const start = useRef(0);
  return {
    onPointerDown: (event: PointerEvent) => {
      start.current = event.clientX;
    },
    onPointerUp: (event: PointerEvent) => {
      const way = event.clientX - start.current;
      if (Math.abs(way) >= least) (way < 0 ? left : right)();
    },
  };
}
