import { signal } from '@preact/signals-core';
import { tappedControl } from '../../runtime/taps/doubleTaps.ts';

/** In pixels: between a message and what it is about. */
const gap = 8;

/** Counts the notices and the steps that have come on the page. One may come after the message about the same failure. */
export const noticesSoFar = signal(0);

/** What a message may be about: the control in use, the step's heading, and notices that stand in the page's place. */
function places(): Element[] {
  const { activeElement } = document;
  // On some phones a tap gives no focus.
  const isInUse = activeElement?.matches('a, button, input, select, textarea');
  const control = isInUse ? activeElement : tappedControl();
  const found = [...document.querySelectorAll('.blank-slate, .step-heading')];
  if (control) found.push(control.closest('label') ?? control);
  // The main screen's hidden sections are inert.
  return found.filter((place) => place.closest('.content') && !place.closest('[inert]'));
}

const setRoom = (room: number) =>
  document.documentElement.style.setProperty('--message-room', `${Math.ceil(room)}px`);

/** Moves the page down as far as the message covers what it is about. Gives the function that moves it back. */
export function makeRoom(message: Element): () => void {
  const { top, bottom } = message.getBoundingClientRect();
  const rooms = places().map((place) => {
    const box = place.getBoundingClientRect();
    // The page may still be moving back from the message before.
    const moved = Number.parseFloat(getComputedStyle(place.closest('.content') ?? place).marginBlockStart);
    const [begin, end] = [box.top - moved, box.bottom - moved];
    // What is partly scrolled away stays so.
    return begin < bottom + gap && end > top ? bottom + gap - Math.max(begin, top - 2 * gap) : 0;
  });
  setRoom(Math.max(0, ...rooms));
  return () => setRoom(0);
}
