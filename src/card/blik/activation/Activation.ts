import { createModel, signal } from '@preact/signals-core';
import { AddAnalyticsLog } from '../../../common/analytics/AddAnalyticsLog.ts';
import { now } from '../../../runtime/values/dateTime.ts';
import { hasLeft } from '../../../runtime/work/exceptions.ts';
import { forPlace } from '../../../runtime/work/run.ts';
import type { Onward, Way } from '../../../runtime/work/Way.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import { ManualyCancelBlikStatus, StartBlikActivationProcessing } from '../blikCalls.ts';
import { type ActivationAnswer, askBank, isPending } from './askBank.ts';

const betweenPolls = 5000;
const pollsInVain = 3;

interface ActivationInputs {
  /** Begins an activation; without it, one that was begun before is waited for. */
  ValidationCode: string;
  /** Where it is watched. */
  at: string;
  /** The bank has decided. Without an answer it may still do so: whoever watches next asks again. */
  ended(answer?: ActivationAnswer): Onward;
}

/** Switching payments on at the bank, as long as somebody watches it. It goes on when nobody does. */
export const Activation = createModel(({ ValidationCode, at, ended }: ActivationInputs) => {
  /** Not when there is nothing to wait for, or the back end has refused the code. */
  const IsRunning = signal(ValidationCode !== '' || Zivrana.IsStartBlikActivation.peek());
  let TimerObject: ReturnType<typeof setTimeout> | undefined;
  let isLeft = false;
  let isCancelling = false;
  let failedPolls = 0;
  let started: Promise<void> = Promise.resolve();
  let asked: Promise<ActivationAnswer | undefined> = Promise.resolve(undefined);

  const OnDestroy = () => {
    isLeft = true;
    clearTimeout(TimerObject);
  };

  const pollLater = () => {
    clearTimeout(TimerObject);
    if (!isLeft && !isCancelling)
      TimerObject = setTimeout(() => void forPlace(at, CheckBlikIfReady), betweenPolls);
  };

  const StartBlikActivation = async () => {
    // Before the answer: whatever ends the app now, the card will ask what came of it.
    Zivrana.IsStartBlikActivation.value = true;
    try {
      await StartBlikActivationProcessing({ BlikCode: ValidationCode });
    } catch (failure) {
      Zivrana.IsStartBlikActivation.value = false;
      IsRunning.value = false;
      throw failure;
    }
    pollLater();
  };

  const CheckBlikIfReady = async (): Promise<Way | undefined> => {
    asked = askBank(() => !isCancelling);
    const answer = await asked;
    if (isLeft || isCancelling) return undefined;
    failedPolls = answer ? 0 : failedPolls + 1;
    if (answer ? isPending(answer) : failedPolls < pollsInVain) {
      pollLater();
      return undefined;
    }
    OnDestroy();
    return ended(answer);
  };

  const OnReady = async () => {
    if (!IsRunning.peek()) return undefined;
    if (!ValidationCode) return CheckBlikIfReady();
    started = StartBlikActivation();
    await started;
    return undefined;
  };

  const Cancel = async (): Promise<Way | undefined> => {
    const TimeStamp = now();
    isCancelling = true;
    clearTimeout(TimerObject);
    // The back end can only cancel what it has begun.
    await started.catch(() => {});
    if (!IsRunning.peek()) return undefined;
    // The bank may have agreed just before: once payments are on, there is nothing left to cancel.
    const answer = await asked.catch(() => undefined);
    if (answer && !Zivrana.IsStartBlikActivation.peek()) return ended(answer);
    Zivrana.IsStartBlikActivation.value = false;
    try {
      await ManualyCancelBlikStatus({ TimeStamp });
    } catch (failure) {
      // It may still go through at the bank; but whoever signs in next has nothing to do with it.
      Zivrana.IsStartBlikActivation.value = !hasLeft(failure);
      isCancelling = false;
      pollLater();
      throw failure;
    }
    AddAnalyticsLog('blik_cancel', { cancel_reason: 'blik_cancel' });
    return undefined;
  };

  return { IsRunning, OnReady, OnDestroy, Cancel };
});
