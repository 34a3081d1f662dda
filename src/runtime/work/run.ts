import { untracked } from '@preact/signals-core';
import { displayIsFree, isOnShow, whereabouts } from '../taps/whereabouts.ts';
import { OvertakenAnswer } from './exceptions.ts';
import { explain, report } from './failures.ts';
import { feedbackMessage, forgetFeedback } from './feedback.ts';
import { Way } from './Way.ts';

interface Errand {
  /** What it is, for the reports. */
  task?: string;
  /** Where it began; left out for what concerns no place. Once the shopper has gone on, it leads nowhere. */
  at?: string;
  /** The shopper has asked for it. Anything else leads nowhere as long as the card is at the till. */
  isAsked?: boolean;
  /** Without it, the place has nothing to show. */
  isNeeded?: boolean;
}

/** Does work, and sees to what comes of it: the way that it answers, or its failure. */
async function run(work: () => unknown, errand: Errand): Promise<void> {
  const { task = 'for a screen that has been left', at, isAsked = false, isNeeded = false } = errand;
  const isThere = () => at !== undefined && untracked(() => isOnShow(at));
  const earlier = feedbackMessage.peek();
  let answer: unknown;
  try {
    answer = await work();
  } catch (thrown) {
    const isForShopper = isThere() && !(thrown instanceof OvertakenAnswer);
    if (thrown instanceof Way) answer = thrown;
    else answer = isForShopper ? explain(thrown, isNeeded) : report(thrown, task);
  }
  if (!(answer instanceof Way)) return;
  const way = answer;
  way.hear();
  if (!isAsked) await displayIsFree();
  if (at !== undefined && !isThere()) return;
  forgetFeedback(earlier);
  await run(() => way.take(), { ...errand, isNeeded: false });
}

/** Does what the shopper has asked for just now. The handlers of all elements come here by themselves. */
export const forShopper = (work: () => unknown): Promise<void> =>
  run(work, { at: whereabouts.peek(), isAsked: true });

/** Does what a place begins by itself, such as a question that it asks again and again. */
export const forPlace = (at: string, work: () => unknown): Promise<void> => run(work, { at });

/** Tells what has left a place with nothing to show. */
export const failPlace = (at: string, failure: unknown): Promise<void> =>
  run(() => Promise.reject(failure), { at, isNeeded: true });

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
