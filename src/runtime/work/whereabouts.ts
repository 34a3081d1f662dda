import { computed, signal } from '@preact/signals-core';
import { deferred } from './deferred.ts';

/**
 * What the shopper looks at, or is on the way to: the key of a screen's instance, and for a screen with
 * sections the one on show, such as "7/1".
 */
export const whereabouts = signal('');

/** Whether a place is on show; a screen is, whichever of its sections the shopper looks at. */
export const isOnShow = (place: string): boolean =>
  whereabouts.value === place || whereabouts.value.startsWith(`${place}/`);

const moves = signal(0);

/**
 * Something else is on show now, such as another step of the screen: work that was begun before leads nowhere any
 * more.
 */
function noteMove(): void {
  moves.value = moves.peek() + 1;
}

whereabouts.subscribe(noteMove);

/**
 * Gives a function that tells whether the shopper has stayed where they are now. Coming back does not count as
 * staying.
 */
export function whetherStayed(): () => boolean {
  const since = moves.peek();
  return () => moves.peek() === since;
}

const dialogs = signal(0);

/** Gives a function that tells whether no dialog has opened above what is on show now. */
export function whetherOnTop(): () => boolean {
  const since = dialogs.peek();
  return () => dialogs.peek() <= since;
}

/** Waits for the work, or until the shopper has left this place and come back. */
export async function untilBack(work: Promise<unknown>): Promise<void> {
  const isThere = whetherStayed();
  const [place, since] = [whereabouts.peek(), dialogs.peek()];
  const { promise: isBack, resolve } = deferred();
  const stop = moves.subscribe(() => {
    if (!isThere() && whereabouts.peek() === place && dialogs.peek() === since) resolve();
  });
  await Promise.race([work, isBack]);
  stop();
}

/**
 * A dialog is a place of its own: opening it ends what was begun on the page below, and closing it what was begun
 * inside. Work that no tap has begun waits until it is closed. Returns a function that closes it.
 */
export function enterDialog(): () => void {
  dialogs.value++;
  noteMove();
  // A moment later: a handler may close its dialog and lead on.
  return () =>
    void setTimeout(() => {
      dialogs.value--;
      noteMove();
    });
}

const holders = signal(0);

/**
 * Only taps of the shopper change the display from now on, as while the card is at the till. Returns a function that
 * ends it.
 */
export function holdDisplay(): () => void {
  let isHeld = true;
  holders.value++;
  return () => {
    if (isHeld) holders.value--;
    isHeld = false;
  };
}

export const isDisplayHeld = () => holders.value > 0;

/** Whether a dialog lies above the page, or the card is at the till. */
export const isDisplayTaken = computed(() => isDisplayHeld() || dialogs.value > 0);

/** Ends when no dialog is open, and the display is not held. */
export async function displayIsFree(): Promise<void> {
  while (isDisplayTaken.peek()) {
    const { promise, resolve } = deferred();
    const stop = isDisplayTaken.subscribe((isTaken) => !isTaken && resolve());
    await promise;
    stop();
  }
}
