import { untracked } from '@preact/signals-core';
import { OvertakenAnswer } from './exceptions.ts';
import { explain, report } from './failures.ts';
import { type FeedbackMessage, feedbackMessage, forgetFeedback } from './feedback.ts';
import { trace } from './trace.ts';
import { Way } from './Way.ts';
import { displayIsFree, isOnShow, whetherStayed } from './whereabouts.ts';

type OnFailure = (failure: unknown) => unknown;

/** Does work, and gives the way that it answers. A failure may lead on as well. */
async function wayOf(work: () => unknown, onFailure: OnFailure): Promise<Way | undefined> {
  let answer: unknown;
  try {
    answer = await work();
  } catch (thrown) {
    answer = thrown instanceof Way ? thrown : onFailure(thrown);
  }
  if (!(answer instanceof Way)) return undefined;
  answer.hear();
  return answer;
}

/** Tells the shopper of a failure if they are still there; else it is only reported. */
const tellIf =
  (isThere: () => boolean, isNeeded = false): OnFailure =>
  (failure) =>
    isThere() && !(failure instanceof OvertakenAnswer)
      ? explain(failure, isNeeded)
      : report(failure, 'for a screen that has been left');

/** Takes a way, and closes the message from before the work, which would lie over the next screen. */
async function follow(way: Way, before?: FeedbackMessage): Promise<void> {
  forgetFeedback(before);
  const next = await wayOf(
    () => way.take(),
    tellIf(() => true),
  );
  if (next) await follow(next);
}

async function followIf(isThere: boolean, way: Way, before?: FeedbackMessage): Promise<void> {
  if (isThere) await follow(way, before);
  else trace('way', 'is dropped: the shopper has gone on', way.aim);
}

/** Does what the shopper has asked for just now. The handlers of all elements come here by themselves. */
export async function forShopper(work: () => unknown): Promise<void> {
  const isThere = whetherStayed();
  const before = feedbackMessage.peek();
  const way = await wayOf(work, tellIf(isThere));
  if (way) await followIf(isThere(), way, before);
}

/**
 * The same for what a place hears from the phone, such as a code that the camera reads. Whoever is already leaving the
 * place has decided otherwise.
 */
export async function forShopperAt(at: string, work: () => unknown): Promise<void> {
  if (untracked(() => isOnShow(at))) await forShopper(work);
}

/** Does work that no tap has begun. Its way waits while a dialog is open or the card is at the till. */
async function unasked(work: () => unknown, onFailure: OnFailure, isThere: () => boolean): Promise<void> {
  const before = feedbackMessage.peek();
  const way = await wayOf(work, onFailure);
  if (!way) return;
  await displayIsFree();
  await followIf(isThere(), way, before);
}

/**
 * Does what a place begins by itself, such as a question that it asks again and again. With `isNeeded`, the place has
 * nothing to show without it.
 */
export function forPlace(at: string, work: () => unknown, isNeeded = false): Promise<void> {
  const isThere = () => untracked(() => isOnShow(at));
  return unasked(work, tellIf(isThere, isNeeded), isThere);
}

/** Begins work that belongs to no place. Its failure is reported, and never takes a screen away. */
export function background(task: string, work: () => unknown): void {
  const onFailure = (failure: unknown) => report(failure, task);
  void unasked(work, onFailure, () => true);
}

/** Begins background work after the current event, so that it delays nothing. */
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
