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

/** Moves the page back after a message. */
export const takeRoomBack = () => setRoom(0);

/** How much lower the page has to stand, so that the message does not cover this place. */
function roomFor(place: Element, message: DOMRect): number {
  const edge = message.top - 2 * gap;
  const { top, bottom } = place.getBoundingClientRect();
  // The page may still stand lower, because of the message before.
  const moved = Number.parseFloat(getComputedStyle(place.closest('.content') ?? place).marginBlockStart);
  let begin = top - moved;
  // The place is in view only because of that. It has to stay there when the page moves back.
  if (top >= edge && begin < edge) {
    place.closest('.layout')?.scrollBy(0, begin - edge);
    begin = edge;
  }
  // What is partly scrolled away stays so.
  const isCovered = begin < message.bottom + gap && bottom - top + begin > message.top;
  return isCovered ? message.bottom + gap - Math.max(begin, edge) : 0;
}

/** Moves the page down as far as the message covers what it is about. */
export function makeRoom(message: Element): void {
  const covers = message.getBoundingClientRect();
  setRoom(Math.max(0, ...places().map((place) => roomFor(place, covers))));
}
