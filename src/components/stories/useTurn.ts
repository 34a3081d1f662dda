import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/**
 * How far the story on show has turned away: 1 when the next one is in front. The answer sets it, at once for
 * a finger that draws it along, or else with a movement.
 */
export function useTurn(player: RefObject<HTMLElement | null>, at: number) {
  const turned = useRef(0);
  const shown = useRef(at);
  const turnTo = (turn: number, isDrawn = false) => {
    turned.current = turn;
    player.current?.toggleAttribute('data-drawn', isDrawn);
    player.current?.style.setProperty('--turn', String(turn));
  };
  // Another story begins where the finger has left it, and comes to the front from there.
  useLayoutEffect(() => {
    if (at === shown.current) return;
    turnTo(turned.current + shown.current - at, true);
    shown.current = at;
    // Without it the browser would see both changes as one, and move nothing.
    player.current?.getBoundingClientRect();
    turnTo(0);
  }, [at]);
  return turnTo;
}
