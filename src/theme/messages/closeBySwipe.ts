/** Calls back when a finger draws down what is not scrolled. Its first movement decides what it is about. */
export function closeBySwipe(close: () => unknown) {
  let start: Touch | undefined;
  return {
    onTouchStart: ({ touches, currentTarget }: TouchEvent) => {
      start = (currentTarget as Element).scrollTop > 0 ? undefined : touches[0];
    },
    onTouchMove: ({ touches: [finger] }: TouchEvent) => {
      if (!start || !finger) return;
      const down = finger.clientY - start.clientY;
      const isDown = down > 0 && down >= Math.abs(finger.clientX - start.clientX);
      start = undefined;
      if (isDown) close();
    },
  };
}
