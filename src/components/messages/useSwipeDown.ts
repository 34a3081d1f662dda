import { useRef } from 'preact/hooks';

/** Further than a finger trembles on a button. */
const enough = 48;

/** Gives the handlers of an element that a finger can draw down, as long as nothing under the finger is scrolled. */
export function useSwipeDown(swiped: (() => unknown) | undefined) {
  const start = useRef<Touch | undefined>(undefined);
  return {
    onTouchStart: (event: TouchEvent) => {
      const { touches, currentTarget } = event;
      const path = event.composedPath() as Element[];
      const touched = path.slice(0, path.indexOf(currentTarget as Element) + 1);
      const isAtTop = touched.every(({ scrollTop }) => scrollTop <= 0);
      start.current = isAtTop && touches.length === 1 ? touches[0] : undefined;
    },
    onTouchMove: ({ touches: [finger] }: TouchEvent) => {
      if (!start.current || !finger) return;
      const down = finger.clientY - start.current.clientY;
      if (down < enough || down < Math.abs(finger.clientX - start.current.clientX)) return;
      start.current = undefined;
      swiped?.();
    },
  };
}
