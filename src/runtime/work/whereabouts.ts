import { computed, signal } from '@preact/signals-core';

/**
 * What the shopper looks at, or is on the way to: the key of a screen's instance, and for a screen with
 * sections the one on show, such as "7/1".
 */
export const whereabouts = signal('');

/** Whether a place is on show; a screen is, whichever of its sections the shopper looks at. */
export const isOnShow = (place: string): boolean =>
  whereabouts.value === place || whereabouts.value.startsWith(`${place}/`);

let moves = 0;
whereabouts.subscribe(() => {
  moves++;
});

/** Tells later whether the shopper has stayed where they are now: who has come back has gone on in between. */
export function stay(): () => boolean {
  const since = moves;
  return () => moves === since;
}

const dialogs = signal(0);

/**
 * A dialog is a place of its own: opening it ends what was begun on the page below, and closing it what was begun inside.
 * What nobody has asked for waits until it is closed.
 */
export function enterDialog(): () => void {
  moves++;
  dialogs.value++;
  // A moment later: a handler may close its dialog and lead on.
  return () =>
    void setTimeout(() => {
      moves++;
      dialogs.value--;
    });
}

const holders = signal(0);

/** Nothing but the shopper takes the display from now on, as while the card is at the till. The answer ends it. */
export function holdDisplay(): () => void {
  let isHeld = true;
  holders.value++;
  return () => {
    if (isHeld) holders.value--;
    isHeld = false;
  };
}

export const isDisplayHeld = () => holders.value > 0;

const isTaken = computed(() => isDisplayHeld() || dialogs.value > 0);

/** Ends as soon as nobody holds the display, and no dialog lies above the page. */
export async function displayIsFree(): Promise<void> {
  while (isTaken.peek()) {
    const { promise, resolve } = Promise.withResolvers<void>();
    const stop = isTaken.subscribe((isStillTaken) => !isStillTaken && resolve());
    await promise;
    stop();
  }
}
