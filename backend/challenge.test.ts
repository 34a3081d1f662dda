import { afterEach, expect, test, vi } from 'vitest';
import { qaD } from '../src/onboarding/phone/qaD.ts';
import { checkChallenge, makeChallenge } from './challenge.ts';
import { forgetEverything } from './remembered.ts';

afterEach(() => void vi.useRealTimers());

test('takes the answer that the app gives, and no other', () => {
  const token = makeChallenge();
  expect(checkChallenge(token, qaD(token))).toBe(true);
  expect(checkChallenge(token, qaD(token) + 1)).toBe(false);
  expect(checkChallenge(token, 0)).toBe(false);
});

test('refuses a token that was not made here, or was changed', () => {
  const token = makeChallenge();
  const [header, , signature] = token.split('.');
  const claims = Buffer.from('{"CustomerJson":{"Number":1},"exp":99999999999}').toString('base64url');
  const unsigned = Buffer.from('{"alg":"none"}').toString('base64url');
  for (const forged of [
    `${header}.${claims}.${signature}`,
    `${unsigned}.${claims}.`,
    `${unsigned}.${claims}`,
  ])
    expect(checkChallenge(forged, qaD(forged))).toBe(false);
  forgetEverything();
  expect(checkChallenge(token, qaD(token))).toBe(false);
});

test('refuses a right answer that comes too late', () => {
  const token = makeChallenge();
  vi.useFakeTimers({ now: Date.now() + 31 * 60 * 1000 });
  expect(checkChallenge(token, qaD(token))).toBe(false);
});

test.each(['', 'garbage', 'a.b.c', `a.${Buffer.from('{}').toString('base64url')}.c`])(
  'the token %j is refused by the back end, and unreadable to the app',
  (token) => {
    expect(checkChallenge(token, 0)).toBe(false);
    expect(() => qaD(token)).toThrow();
  },
);
