import type { Signal } from '@preact/signals';
import type { StoryPlaybackModel } from './StoryPlayback.ts';

/** In pixels and milliseconds: how far a finger may move in a tap, and how long a tap may take. */
const slightly = 10;
const tapTime = 350;
/** For so many milliseconds taps do not count: a story may have been opened by a double tap. */
const doubleTapTime = 400;

interface Sources {
  playback: StoryPlaybackModel;
  isHeld: Signal<boolean>;
  turnTo(turn: number, isDrawn?: boolean): void;
}

/** A finger on the story holds it, pulls it aside to its neighbours, and turns its pages by taps on the left and the right. */
export function storyTouches({ playback, isHeld, turnTo }: Sources) {
  let start: PointerEvent | undefined;
  const opened = performance.now();

  const tell = ({ clientX, timeStamp }: PointerEvent, from: PointerEvent) => {
    const moved = clientX - from.clientX;
    const isQuick = timeStamp - from.timeStamp < tapTime;
    const isFlick = isQuick && Math.abs(moved) > 4 * slightly;
    if (isFlick || Math.abs(moved) > innerWidth / 3) playback.turn(moved < 0 ? 1 : -1);
    else if (isQuick && Math.abs(moved) < slightly) playback.go(clientX < innerWidth / 3 ? -1 : 1);
  };
  const letGo = (event: PointerEvent) => {
    const at = playback.at.peek();
    if (start && event.type === 'pointerup') tell(event, start);
    start = undefined;
    isHeld.value = false;
    if (playback.at.peek() === at) turnTo(0);
  };
  return {
    onPointerDown: (event: PointerEvent) => {
      if ((event.target as Element).closest('a, button')) return;
      if (event.timeStamp - opened < doubleTapTime) return;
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
