import { beforeEach, expect, test, vi } from 'vitest';
import { handleFailures } from './failures.ts';
import { background, forPlace, forShopper, forShopperAt } from './run.ts';
import { Way } from './Way.ts';
import { enterDialog, holdDisplay, whereabouts } from './whereabouts.ts';

const uncaught = vi.fn();
const unnoticed = vi.fn();
const take = vi.fn();
const way = () => new Way('there', take);
const late = async (answer: () => unknown) => {
  await new Promise((resolve) => setTimeout(resolve));
  return answer();
};
const fail = () => {
  throw new Error('no answer');
};

beforeEach(() => {
  vi.resetAllMocks();
  handleFailures({ uncaught, unnoticed });
  whereabouts.value = '7/1';
});

test.each([
  { name: 'is taken while the shopper is there', answer: way, gone: false, taken: 1 },
  { name: 'may be thrown from deep in a flow', answer: () => Promise.reject(way()), gone: false, taken: 1 },
  { name: 'leads nowhere after they have gone on', answer: way, gone: true, taken: 0 },
])('a way $name', async ({ answer, gone, taken }) => {
  const works = [forShopper(() => late(answer)), forPlace('7', () => late(answer))];
  if (gone) whereabouts.value = '8';
  await Promise.all(works);
  expect(take).toHaveBeenCalledTimes(taken * works.length);
});

test('a way leads nowhere when the shopper has left and come back', async () => {
  const asked = forShopper(() => late(way));
  whereabouts.value = '7/4';
  whereabouts.value = '7/1';
  await asked;
  expect(take).not.toHaveBeenCalled();
});

test('what the phone hears for a place counts until the shopper is on the way to another', async () => {
  await forShopperAt('7', way);
  whereabouts.value = '8';
  await forShopperAt('7', way);
  expect(take).toHaveBeenCalledTimes(1);
});

test('a failure is told to a shopper who is still there, and else only reported', async () => {
  await forShopper(() => late(fail));
  expect([uncaught.mock.calls.length, unnoticed.mock.calls.length]).toEqual([1, 0]);
  const left = forShopper(() => late(fail));
  whereabouts.value = '8';
  await left;
  background('nobody asked', fail);
  await vi.waitFor(() => expect(unnoticed).toHaveBeenCalledTimes(2));
  expect(uncaught).toHaveBeenCalledTimes(1);
});

test('a failure may lead on as well', async () => {
  uncaught.mockImplementation(way);
  await forShopper(fail);
  expect(take).toHaveBeenCalledTimes(1);
});

test('a dialog is a place: work that was begun below it, or inside one that is closed, leads nowhere', async () => {
  const below = forShopper(() => late(way));
  const close = enterDialog();
  await below;
  const inside = forShopper(() => late(() => late(way)));
  close();
  await inside;
  expect(take).not.toHaveBeenCalled();
  // The handler that closes its dialog may still lead on.
  const closeOther = enterDialog();
  await forShopper(() => {
    closeOther();
    return way();
  });
  expect(take).toHaveBeenCalledTimes(1);
});

test.each([
  { what: 'the card at the till', take: holdDisplay },
  { what: 'a dialog', take: enterDialog },
])('a way that no tap has begun waits for $what', async ({ take: takeDisplay }) => {
  const release = takeDisplay();
  const asked = forPlace('7', way);
  await forShopper(way);
  expect(take).toHaveBeenCalledTimes(1);
  release();
  await asked;
  expect(take).toHaveBeenCalledTimes(2);
});
