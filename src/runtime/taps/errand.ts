import { untracked } from '@preact/signals-core';
import { isOnShow, whereabouts } from './whereabouts.ts';

/**
 * What a tap has set going, or a screen to have something to show. It belongs to where it began: once the
 * shopper has gone on, it opens nothing, and its failure concerns nobody.
 */
export interface Errand {
  at: string;
  /** The shopper has asked for it, and not the screen. */
  isTap: boolean;
  /** How many answers it waits for. */
  waits: number;
}

/** Whose work runs, as far as it can be followed through the answers that it has waited for. */
let current: Errand | undefined;
/** Stands for work that belongs to no screen, so that it is not taken for what ran just before it. */
const nobodys: Errand = { at: '', isTap: false, waits: 0 };
const unfinished = new Set<Errand>();
const origins = new WeakMap<object, Errand>();

/**
 * Whose work runs at this moment; undefined for work that belongs to no screen. Where several have to take turns,
 * one may come on in another's time: then it is one that is under way and waits for nothing.
 */
export function currentErrand(): Errand | undefined {
  if (current === nobodys) return undefined;
  const running = [...unfinished].filter(({ waits }) => !waits);
  if (current && running.includes(current)) return current;
  return running.findLast(({ isTap }) => isTap) ?? current;
}

export const isAbandoned = ({ at }: Errand): boolean => !untracked(() => isOnShow(at));

/** What runs until the browser turns to something else belongs to the errand. */
function goOnWith(errand: Errand): void {
  current = errand;
  setTimeout(() => {
    if (current === errand) current = undefined;
  });
}

/** Begins what the shopper has asked for just now. */
export const startErrand = <T>(work: (errand: Errand) => T): T =>
  start({ at: whereabouts.peek(), isTap: true, waits: 0 }, work);

/** Begins what a component needs to have something to show. */
export const startQuestion = <T>(at: string, work: () => T): T => start({ at, isTap: false, waits: 0 }, work);

function start<T>(errand: Errand, work: (errand: Errand) => T): T {
  goOnWith(errand);
  const result = work(errand);
  if (result instanceof Promise) {
    unfinished.add(errand);
    const end = () => unfinished.delete(errand);
    result.then(end, end);
  }
  return result;
}

/** Begins what nobody has asked for, even if a tap has led to it. */
export function withoutErrand<T>(work: () => T): T {
  const interrupted = current;
  current = nobodys;
  try {
    return work();
  } finally {
    current = interrupted;
  }
}

/**
 * Whoever waits for the back end or the database forgets who began. With this around the answer, what goes on
 * afterwards belongs to the same errand again.
 */
export async function keepErrand<T>(answer: Promise<T>): Promise<T> {
  const errand = current;
  if (!errand) return answer;
  errand.waits++;
  try {
    return await answer;
  } catch (failure) {
    if (failure instanceof Object && errand !== nobodys) origins.set(failure, errand);
    throw failure;
  } finally {
    errand.waits--;
    goOnWith(errand);
  }
}

/** Where the shopper was who began what has failed; undefined when nobody did. */
export function originOf(failure: unknown): string | undefined {
  for (let reason = failure; reason instanceof Error; reason = reason.cause) {
    const errand = origins.get(reason);
    if (errand) return errand.at;
  }
  return undefined;
}
