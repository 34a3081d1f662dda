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

/** The word with one letter wrong, missing or too many, or with two in each other's place, but not at its ends. */
function withSlip(word: string): string {
  // Shorter words would mean too many others.
  if (!/^[a-z]{5,}$/.test(word)) return word;
  const ways = Array.from(word.slice(1, -1), (letter, at) => {
    const [before, next, after] = [word.slice(0, at + 1), word.slice(at + 2, at + 3), word.slice(at + 3)];
    return `${before}(?:\\w?${next}|\\w${letter}${next}|${next}${letter})${after}`;
  });
  return `(?:${ways.join('|')})`;
}

/** Only what the text is about, but also with a slip: "yogurt" means "Natural yoghurt". */
export const whatIsNamed: WaysToHave = (word) => [t.named(withSlip(word) + ending), t.named(formsOf(word))];
