import { beforeEach, expect, test, vi } from 'vitest';
import { forgetAllVariables } from '../values/clientVariables.ts';
import { CommunicationException, LostAnswer, OvertakenAnswer, UserException } from '../work/exceptions.ts';
import { LateException } from '../work/inTime.ts';
import { change } from './change.ts';
import { ownerOfData, userOfSession } from './session.ts';

const signInAs = (user: number) => {
  userOfSession.value = user;
  ownerOfData.value = user;
};

beforeEach(() => {
  forgetAllVariables();
  signInAs(17);
});

const lost = new LostAnswer('nobody has heard it', Promise.resolve());
const refusal = new UserException('Zivrana.CustomerError', 'No longer valid');
const unknown = new CommunicationException('no answer');

test.each([
  { name: 'an answer that was lost', failure: lost, found: 'joined', outcome: 'joined' },
  { name: 'a refusal after an earlier try', failure: refusal, found: 'joined', outcome: 'joined' },
  { name: 'a change that was not made', failure: lost, found: false, outcome: lost },
  { name: 'an answer and a question that are lost', failure: lost, found: unknown, outcome: lost },
] as const)('gives what holds after $name', async ({ failure, found, outcome }) => {
  const expire = vi.fn();
  const changed = change<string>({
    expire,
    make: () => {
      expect(expire).toHaveBeenCalledTimes(1);
      return Promise.reject(failure);
    },
    find: () => (found instanceof Error ? Promise.reject(found) : Promise.resolve(found)),
  });
  await expect(changed.catch((thrown) => thrown)).resolves.toBe(outcome);
  expect(expire.mock.calls.length).toBeGreaterThan(1);
});

test('a refusal is not told while an earlier try may have succeeded', async () => {
  const changed = change({ make: () => Promise.reject(refusal), find: () => Promise.reject(unknown) });
  await expect(changed).rejects.toThrow(CommunicationException);
});

test('a late change does not overrule a newer one', async () => {
  let isOn = true;
  const late = Promise.withResolvers<void>();
  const set = (wanted: boolean, make: () => Promise<void>) =>
    change({ setting: 'offers', make, find: async () => isOn === wanted });
  const arrives = late.promise.then(() => {
    isOn = false;
  });
  const isLate = () => Promise.reject(new LostAnswer('late', arrives, { cause: new LateException() }));
  await expect(set(false, isLate)).rejects.toThrow('late');
  // This one finds that it holds already, and its own call is still on its way.
  isOn = false;
  await set(false, isLate);
  await set(true, async () => {
    isOn = true;
  });
  late.resolve();
  await arrives;
  await vi.waitFor(() => expect(isOn).toBe(true));
});

test.each([
  { tries: ['late'], told: 1 },
  { tries: ['late', 'late'], told: 1 },
  { tries: ['late', 'in time'], told: 0 },
])('after tries that were $tries, late news is told $told times', async ({ tries, told }) => {
  const tellLate = vi.fn();
  const late = Promise.withResolvers<void>();
  let isMade = false;
  const find = async () => isMade;
  const isLate = () => Promise.reject(new LostAnswer('late', late.promise, { cause: new LateException() }));
  for (const answer of tries) {
    const make = answer === 'late' ? isLate : async () => {};
    await change({ wish: 'leave', make, find, tellLate }).catch(() => {});
  }
  isMade = true;
  late.resolve();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(tellLate).toHaveBeenCalledTimes(told);
});

test('changes that fail at once are not repeated by themselves', async () => {
  const make = vi.fn(() => Promise.reject(lost));
  const find = () => Promise.reject(unknown);
  for (const _ of ['first', 'second'])
    await expect(change({ setting: 'offers', make, find })).rejects.toBe(lost);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(make).toHaveBeenCalledTimes(2);
});

test('a change that waits for its turn is not made for the next customer', async () => {
  const first = Promise.withResolvers<void>();
  const begin = vi.fn(() => first.promise);
  const make = vi.fn(async () => {});
  const find = async () => false;
  const before = change({ make: begin, find });
  const waiting = expect(change({ make, find })).rejects.toThrow(OvertakenAnswer);
  await vi.waitFor(() => expect(begin).toHaveBeenCalled());
  signInAs(18);
  first.resolve();
  await Promise.all([before, waiting]);
  expect(make).not.toHaveBeenCalled();
});
