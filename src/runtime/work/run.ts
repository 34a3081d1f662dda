import { untracked } from '@preact/signals-core';
import { displayIsFree, isOnShow, stay } from '../taps/whereabouts.ts';
import { OvertakenAnswer } from './exceptions.ts';
import { explain, report } from './failures.ts';
import { feedbackMessage, forgetFeedback } from './feedback.ts';
import { Way } from './Way.ts';

interface Errand {
  /** What it is, for the reports. */
  task?: string;
  /** Whether the shopper is still where it began: if not, it leads nowhere. Left out for what concerns no place. */
  isThere?: () => boolean;
  /** The shopper has asked for it. Anything else leads nowhere as long as the card is at the till. */
  isAsked?: boolean;
  /** Without it, the place has nothing to show. */
  isNeeded?: boolean;
}

/** Does work, and sees to what comes of it: the way that it answers, or its failure. */
async function run(work: () => unknown, errand: Errand): Promise<void> {
  const { task = 'for a screen that has been left', isThere, isAsked = false, isNeeded = false } = errand;
  const earlier = feedbackMessage.peek();
  let answer: unknown;
  try {
    answer = await work();
  } catch (thrown) {
    const isForShopper = isThere?.() && !(thrown instanceof OvertakenAnswer);
    if (thrown instanceof Way) answer = thrown;
    else answer = isForShopper ? explain(thrown, isNeeded) : report(thrown, task);
  }
  if (!(answer instanceof Way)) return;
  const way = answer;
  way.hear();
  if (!isAsked) await displayIsFree();
  if (isThere?.() === false) return;
  forgetFeedback(earlier);
  // From here on the shopper is on the way.
  await run(() => way.take(), { task, isAsked, isThere: isThere && (() => true) });
}

const standsAt = (place: string) => () => untracked(() => isOnShow(place));

/** Does what the shopper has asked for just now. The handlers of all elements come here by themselves. */
export const forShopper = (work: () => unknown): Promise<void> =>
  run(work, { isThere: stay(), isAsked: true });

/** Does what a place begins by itself, such as a question that it asks again and again. */
export const forPlace = (at: string, work: () => unknown): Promise<void> =>
  run(work, { isThere: standsAt(at) });

/** Tells what has left a place with nothing to show. */
export const failPlace = (at: string, failure: unknown): Promise<void> =>
  run(() => Promise.reject(failure), { isThere: standsAt(at), isNeeded: true });

/** Begins what nobody has asked for. Its failure is reported, and never takes a screen away. */
export function background(task: string, work: () => unknown): void {
  void run(work, { task });
}

/** Begins background work after the current event, so that nobody waits for it. */
export function later(task: string, work: () => unknown): void {
  setTimeout(() => background(task, work));
}

/** Does work whose failure must not stop what comes after it: it is reported, and the work counts as done. */
export async function tolerate(task: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (failure) {
    report(failure, task);
  }
}
