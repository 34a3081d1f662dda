import { beforeEach, expect, test, vi } from 'vitest';
import { forgetAllVariables } from '../values/clientVariables.ts';
import { CommunicationException, LostAnswer, OvertakenAnswer, UserException } from '../work/exceptions.ts';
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
  await expect(set(false, () => Promise.reject(new LostAnswer('late', arrives)))).rejects.toThrow('late');
  await set(true, async () => {
    isOn = true;
  });
  late.resolve();
  await arrives;
  await vi.waitFor(() => expect(isOn).toBe(true));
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
