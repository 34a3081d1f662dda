import type { Signal } from '@preact/signals';
import type { StoryPlaybackModel } from './StoryPlayback.ts';

/** In pixels and milliseconds: how far a finger may move in a tap, and how long a tap may take. */
const slightly = 10;
const tapTime = 350;

interface Sources {
  playback: StoryPlaybackModel;
  isHeld: Signal<boolean>;
  turnTo(turn: number, isDrawn?: boolean): void;
}

/**
 * A finger on the story holds it, and pulls it aside to its neighbours. `tap` is for the buttons that turn its pages:
 * what has held or pulled ends with a click, too.
 */
export function storyTouches({ playback, isHeld, turnTo }: Sources) {
  let start: PointerEvent | undefined;
  let isTap = false;

  const tell = ({ clientX, timeStamp }: PointerEvent, from: PointerEvent) => {
    const moved = clientX - from.clientX;
    const isQuick = timeStamp - from.timeStamp < tapTime;
    const isFlick = isQuick && Math.abs(moved) > 4 * slightly;
    isTap = isQuick && Math.abs(moved) < slightly;
    if (isFlick || Math.abs(moved) > innerWidth / 3) playback.turn(moved < 0 ? 1 : -1);
  };
  const letGo = (event: PointerEvent) => {
    const at = playback.at.peek();
    if (start && event.type === 'pointerup') tell(event, start);
    start = undefined;
    isHeld.value = false;
    if (playback.at.peek() === at) turnTo(0);
  };
  return {
    // A keyboard or a screen reader clicks without a finger.
    tap:
      (by: 1 | -1) =>
      ({ detail }: MouseEvent) =>
        (isTap || detail === 0) && playback.go(by),
    onPointerDown: (event: PointerEvent) => {
      if ((event.target as Element).closest('.story')) return;
      start = event;
      isHeld.value = true;
    },
    onPointerMove: ({ clientX }: PointerEvent) => {
      if (start) turnTo((start.clientX - clientX) / innerWidth, true);
    },
    onPointerUp: letGo,
    onPointerCancel: letGo,
  };
}
