import type { WaysToHave } from '../../common/textSearch.ts';
import { texts } from '../../runtime/values/texts.ts';

/** Where a name says what it names: at its beginning in "Szynka wędzona, 150 g", at its end in "Smoked ham, 150 g". */
const t = texts({
  'pl-PL': { named: (word: string) => `^${word}\\b` },
  'en-001': { named: (word) => `\\b${word}(?=,| \\d|$)` },
});

/**
 * How the forms of a noun differ, in Polish and in English: "gruszka" and "gruszek", "wołowina" and "wołowe", "cherry"
 * and "cherries". Short words keep their "k", or "wódka" would find "woda"; but eggs are "jajka" as well as "jaja".
 */
const ending = '(?:(?<=\\w{4}|\\bjaj)(?:e?k|in))?(?:i?(?:[aeouy]|ow|o?es)|i|s)?';
const lastEnding = new RegExp(`(?<=\\w{3})${ending}$`);
const stemOf = (word: string) => word.replace(lastEnding, '');
const formsOf = (word: string) => stemOf(word) + ending;

/** Singular and plural find each other. What the text is about comes first, and words that are only related come last. */
export const inAnyForm: WaysToHave = (word) => {
  const stem = stemOf(word);
  const form = formsOf(word);
  // A long stem is enough to tell a related word: "truskawka" also finds "Lody truskawkowe".
  const part = stem.length > 4 ? stem : word;
  return [part, `\\b${part}`, `\\b${form}\\b`, t.named(form), t.named(word)];
};

/** Only what the text is about: "woda", but not "Melon wodny". */
export const whatIsNamed: WaysToHave = (word) => [t.named(formsOf(word))];
