/*
 * Checks the badge looks against the back end's own statuses, so one added there without a look
 * here fails the test.
 */
import { expect, test } from 'vitest';
import { statusTexts } from '../../../backend/service/statusTexts.ts';
import { GetClass } from './GetClass.ts';

test('every status has a look of its own, and an unknown one looks new', () => {
  const looks = Object.values(statusTexts).map(([, english]) => GetClass(english));
  expect(looks).toEqual(['blue', 'yellow-full', 'blue-full', 'green', 'red']);
  expect(GetClass('Reopened')).toBe('blue');
});
