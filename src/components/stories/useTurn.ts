import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/**
 * Returns what turns the cube: by 0 for the story on show, by 1 for the next one. It turns at once while a finger pulls it,
 * and otherwise in a movement.
 */
export function useTurn(player: RefObject<HTMLElement | null>, at: number) {
  const turned = useRef(0);
  const shown = useRef(at);
  const turnTo = (turn: number, isDrawn = false) => {
    turned.current = turn;
    player.current?.toggleAttribute('data-drawn', isDrawn);
    player.current?.style.setProperty('--turn', String(turn));
  };
  // The next story comes to the front from where the finger has let go.
  useLayoutEffect(() => {
    if (at === shown.current) return;
    turnTo(turned.current + shown.current - at, true);
    shown.current = at;
    // Makes the browser draw in between. Otherwise it would take both changes as one, and nothing would move.
    player.current?.getBoundingClientRect();
    turnTo(0);
  }, [at]);
  return turnTo;
}
