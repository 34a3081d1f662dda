import { useRef } from 'preact/hooks';
import { type Point, pointOf } from '../pointOf.ts';

/** In pixels: more than a finger moves by accident when it taps. */
const enough = 48;

/** Returns touch handlers that call `swiped` when a finger swipes down and nothing under it is scrolled. */
export function useSwipeDown(swiped: (() => unknown) | undefined) {
  const start = useRef<Point | undefined>(undefined);
  return {
    onTouchStart: (event: TouchEvent) => {
      const {
        touches: [finger, other],
        currentTarget,
      } = event;
      const path = event.composedPath() as Element[];
      const touched = path.slice(0, path.indexOf(currentTarget as Element) + 1);
      const isAtTop = touched.every(({ scrollTop }) => scrollTop <= 0);
      start.current = finger && !other && isAtTop ? pointOf(finger) : undefined;
    },
    onTouchMove: ({ touches: [finger] }: TouchEvent) => {
      if (!start.current || !finger) return;
      const down = finger.clientY - start.current.y;
      if (down < enough || down < Math.abs(finger.clientX - start.current.x)) return;
      start.current = undefined;
      swiped?.();
    },
  };
}
