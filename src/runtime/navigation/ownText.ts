import { type Field, text } from '../values/fields.ts';

const marks = new Map<string, string>();

function markOf(words: string): string {
  const mark = marks.get(words) ?? Math.random().toString(36).slice(2);
  marks.set(words, mark);
  return mark;
}

/**
 * A text that a screen gets only from the app. Its address holds a mark in place of the words: so no link can put
 * words on the page, and no browser keeps them. A page that is loaded anew does without the text.
 */
export const ownText = (): Field<string> => ({
  ...text(),
  parse: (mark) => [...marks.keys()].find((words) => marks.get(words) === mark) ?? '',
  toJson: (words) => words && markOf(words),
});
