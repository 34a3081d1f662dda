/*
 * Checks what a customer with an account has to answer first: terms win over an invitation, and 0
 * means nothing to answer, also for a step other than AccountExist, whatever the terms say.
 */
import { expect, test } from 'vitest';
import { CalculateNextStepForAccountExist } from './firstSteps.ts';
import { KxAccountExist } from './KxAccountExist.ts';

test.each([
  { step: 'AccountExist', member: 7, terms: true, first: KxAccountExist.Terms },
  { step: 'AccountExist', member: 7, terms: false, first: KxAccountExist.HouseHold },
  { step: 'AccountExist', member: 0, terms: false, first: 0 },
  { step: 'NewAccount', member: 7, terms: true, first: 0 },
] as const)('$step, member $member, terms $terms: $first', ({ step, member, terms, first }) => {
  expect(CalculateNextStepForAccountExist(step, member, terms)).toBe(first);
});
