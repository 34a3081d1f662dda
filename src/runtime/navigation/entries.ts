import { deferred } from '../work/deferred.ts';

/** What the browser's history keeps beside the address of each screen. */
interface Entry {
  /** 1 for the first screen of a visit. */
  depth: number;
  /** The address of the screen before. */
  from?: string;
  /** No entry of the app lies below this one. */
  isLowest?: true;
}

const entry = (): Entry => history.state ?? { depth: 0 };

/** How many screens lie on top of each other, the one on show included. */
export const depth = () => entry().depth;
export const addressBefore = () => entry().from;
export const currentAddress = () => location.pathname + location.search;

let depthOnShow = 0;
/** Ends the step that is under way. */
let arrive: (() => void) | undefined;

/** Puts a screen on top of the one on show. */
export function addEntry(address: string): void {
  depthOnShow = depth() + 1;
  history.pushState({ depth: depthOnShow, from: currentAddress() } satisfies Entry, '', address);
}

/** Puts a screen in the place of the one on show. */
export const replaceEntry = (address: string) => history.replaceState(history.state, '', address);

/** A browser that cannot move says nothing: after so many milliseconds, the app goes on without it. */
const patience = 3000;

/** Moves within the history, and ends when the browser has arrived. */
export async function step(entries: number): Promise<void> {
  if (!entries) return;
  const { promise, resolve } = deferred();
  const timer = setTimeout(() => {
    arrive = undefined;
    resolve();
  }, patience);
  arrive = resolve;
  history.go(entries);
  await promise;
  clearTimeout(timer);
}

interface Moves {
  /** The phone's back gesture, or the browser's button. The history stands where it stood before. */
  wentBack(): void;
  /** The browser has gone on to another entry. */
  wentForward(): void;
}

/**
 * Puts an entry that is never shown below the first screen: so the back gesture reaches the app there too. This waits for
 * a tap, since browsers skip what a page has added by itself.
 */
function addFloor(): void {
  if (!entry().isLowest) return;
  history.replaceState({ depth: 0 } satisfies Entry, '');
  history.pushState({ depth: 1 } satisfies Entry, '');
}

/** Tells the shopper's own moves through the history from those of the app. */
export function watchEntries({ wentBack, wentForward }: Moves): void {
  if (!depth()) history.replaceState({ depth: 1, isLowest: true } satisfies Entry, '');
  depthOnShow = depth();
  addEventListener('click', addFloor, { capture: true });
  addEventListener('popstate', async () => {
    // More than one where the browser has skipped a screen that came by itself.
    const stepsBack = depthOnShow - depth();
    depthOnShow = depth();
    if (arrive) {
      arrive();
      arrive = undefined;
    } else if (stepsBack > 0) {
      await step(stepsBack);
      wentBack();
    } else wentForward();
  });
}

/** Leaves the app for what the browser showed before. Where there was nothing, the next back gesture closes it. */
export async function leaveEntries(): Promise<void> {
  await step(-depth());
  history.back();
}
