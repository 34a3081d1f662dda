import { expect, test } from 'vitest';
import { hourTexts } from './hourTexts.ts';

test.each([
  ['jutro', 'Otwieramy jutro o 6:00'],
  ['poniedziałek', 'Otwieramy w poniedziałek o 6:00'],
  ['wtorek', 'Otwieramy we wtorek o 6:00'],
  ['środa', 'Otwieramy w środę o 6:00'],
])('a store that is closed until "%s" says "%s"', (day, text) => {
  expect(hourTexts.opens(day, '6:00')).toBe(text);
});
