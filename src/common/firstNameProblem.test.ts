/*
 * Checks that names in several scripts give no message and that other texts give one; /imię/i fits
 * both Polish messages.
 */
import { expect, test } from 'vitest';
import { firstNameProblem } from './firstNameProblem.ts';

test.each(['Anna-Maria', 'Jürgen', 'Zoë', 'Олена', "D'Arcy", 'Ngọc Ánh', 'नेहा', '明'])(
  '%s is a name',
  (name) => {
    expect(firstNameProblem(name)).toBe('');
  },
);

test.each(['', '  ', 'Anna2', '-', 'a@b', 'Basia 😀'])('"%s" is none, and the shopper hears it', (typed) => {
  expect(firstNameProblem(typed)).toMatch(/imię/i);
});
