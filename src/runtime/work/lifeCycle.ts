import { background } from './run.ts';

/** How far the download of the app's new content has come. */
export interface UpgradeProgress {
  Completed: number;
  Total: number;
}

interface LifeCycleEvents {
  /** The app is ready to work; its first screen may still be loading. */
  ready: undefined;
  /** The app comes back to the front. */
  resume: undefined;
  upgradeProgress: UpgradeProgress;
  /** Comes once, at the end of every start. */
  loadComplete: undefined;
}

type Listener<E extends keyof LifeCycleEvents> = (detail: LifeCycleEvents[E]) => unknown;

const listeners = new Map<string, Set<Listener<never>>>();

/** Listens to an event of the app's life. Returns a function that ends it. */
export function onLifeCycle<E extends keyof LifeCycleEvents>(event: E, listener: Listener<E>): () => void {
  const own = listeners.get(event) ?? new Set();
  listeners.set(event, own.add(listener));
  return () => own.delete(listener);
}

export function announce<E extends keyof LifeCycleEvents>(
  event: E,
  ...[detail]: LifeCycleEvents[E] extends undefined ? [] : [LifeCycleEvents[E]]
): void {
  for (const listener of listeners.get(event) ?? [])
    background(event, () => (listener as Listener<E>)(detail as LifeCycleEvents[E]));
}
