/** Calls back for every touch that begins by moving down, or by not moving. The answer ends it. */
export function watchSwipeDown(element: HTMLElement, swiped: () => void): () => void {
  let start: Touch | undefined;
  const touched = ({ touches }: TouchEvent) => {
    start = touches[0];
  };
  const moved = ({ touches }: TouchEvent) => {
    const [touch] = touches;
    if (!start || !touch) return;
    const across = Math.abs(touch.clientX - start.clientX);
    const down = touch.clientY - start.clientY;
    start = undefined;
    // What has been scrolled down is first scrolled back.
    if (down >= 0 && across <= down && element.scrollTop === 0) swiped();
  };
  element.addEventListener('touchstart', touched, { passive: true });
  element.addEventListener('touchmove', moved, { passive: true });
  return () => {
    element.removeEventListener('touchstart', touched);
    element.removeEventListener('touchmove', moved);
  };
}
