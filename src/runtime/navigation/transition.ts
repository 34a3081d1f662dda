import { deferred } from '../work/deferred.ts';

export type Transition = 'SlideFromRight' | 'SlideFromLeft' | 'Fade' | 'None';

let drawn: (() => void) | undefined;

/** Tells the running transition that the new screen stands. */
export function notePlaceDrawn(): void {
  drawn?.();
  drawn = undefined;
}

/** Changes the screen, with a movement where the browser has one. Ends when the new screen stands. */
export async function withTransition(transition: Transition, change: () => unknown): Promise<void> {
  if (transition === 'None' || !document.startViewTransition) return void (await change());
  document.documentElement.dataset.transition = transition;
  const { ready, updateCallbackDone } = document.startViewTransition(async () => {
    const { promise, resolve } = deferred();
    // A second opening may overtake the first, which must not wait for ever.
    notePlaceDrawn();
    drawn = resolve;
    await change();
    await promise;
  });
  // Rejects when the browser skips the movement; the screen has changed all the same.
  ready.catch(() => {});
  await updateCallbackDone;
}
