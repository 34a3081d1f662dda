import { beforeEach, expect, test, vi } from 'vitest';
import { isOnline } from '../../platform/network.ts';
import { OvertakenAnswer } from '../../runtime/work/exceptions.ts';
import { handleFailures } from '../../runtime/work/failures.ts';
import { onSync } from './syncListeners.ts';
import {
  DiscardPendingSyncUnits,
  makeUpForMissedUnits,
  queueIsEmpty,
  startSyncQueue,
  TriggerOfflineDataSync,
} from './syncQueue.ts';

const ran: string[] = [];
const unnoticed = vi.fn();
const failures: Record<string, Error> = { broken: new Error('no room'), left: new OvertakenAnswer() };

/** The queue runs units of any name. */
const queue = TriggerOfflineDataSync as (unit: string) => void;

const trigger = (...units: string[]) => {
  for (const unit of units) queue(unit);
  return queueIsEmpty();
};

beforeEach(() => {
  ran.length = 0;
  unnoticed.mockClear();
  void DiscardPendingSyncUnits();
  handleFailures({ uncaught: () => undefined, unnoticed });
  startSyncQueue(async (unit: string) => {
    ran.push(unit);
    if (unit === 'asks for more') queue('more');
    if (failures[unit]) throw failures[unit];
  });
});

test('runs what waits one after another, and no name twice', async () => {
  await trigger('first', 'asks for more', 'first', 'last', 'more');
  expect(ran).toEqual(['first', 'asks for more', 'last', 'more']);
  await trigger('first');
  expect(ran.at(-1)).toBe('first');
});

test('listeners hear of every unit, until they stop listening', async () => {
  const heard: string[] = [];
  const listeners = ['one', 'two'].map((name) =>
    onSync({
      OnSyncStart: (unit) => heard.push(`${name}: ${unit} starts`),
      OnSyncComplete: (unit) => heard.push(`${name}: ${unit} ends`),
      OnSyncError: (unit, message) => heard.push(`${name}: ${unit} fails, ${message}`),
    }),
  );
  await trigger('broken', 'next');
  listeners[1]?.();
  await trigger('left');
  listeners[0]?.();
  await trigger('unheard');
  expect(heard).toEqual([
    'one: broken starts',
    'two: broken starts',
    'one: broken fails, no room',
    'two: broken fails, no room',
    'one: next starts',
    'two: next starts',
    'one: next ends',
    'two: next ends',
    'one: left starts',
    'one: left ends',
  ]);
  expect(unnoticed).not.toHaveBeenCalled();
});

test('a failure that no screen shows is reported once', async () => {
  const stop = onSync({ OnSyncStart: () => {} });
  await trigger('broken');
  stop();
  expect(unnoticed).toHaveBeenCalledExactlyOnceWith(failures.broken, 'synchronisation of broken');
});

test('a unit that ran without a connection runs again when there is one', async () => {
  isOnline.value = false;
  await trigger('first');
  isOnline.value = true;
  makeUpForMissedUnits();
  makeUpForMissedUnits();
  await queueIsEmpty();
  expect(ran).toEqual(['first', 'first']);
});

test('a failed unit runs again by itself, if the queue was started so', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  startSyncQueue(async (unit) => {
    ran.push(unit);
    if (ran.length < 3) throw new Error('not yet');
  }, 30);
  await trigger('first');
  await vi.advanceTimersByTimeAsync(120_000);
  vi.useRealTimers();
  expect(ran).toEqual(['first', 'first', 'first']);
});

test('nothing runs any more for a customer who has left', async () => {
  queue('first');
  queue('second');
  await DiscardPendingSyncUnits();
  await trigger('for the next one');
  expect(ran).toEqual(['for the next one']);
});
