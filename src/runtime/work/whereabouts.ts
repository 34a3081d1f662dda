import { signal } from '@preact/signals-core';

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

/** Ends as soon as nobody holds the display. */
export async function displayIsFree(): Promise<void> {
  while (holders.peek()) {
    const { promise, resolve } = Promise.withResolvers<void>();
    const stop = holders.subscribe((count) => !count && resolve());
    await promise;
    stop();
  }
}
