import { texts } from '../runtime/values/texts.ts';

const letterMarks = /\p{M}/gu;

/** In small letters and without their marks: "zurek" finds "Żurek". */
const folded = (text: string) =>
  text.normalize('NFD').replace(letterMarks, '').toLowerCase().replaceAll('ł', 'l');

/** Addresses are written "Kraków, Polna", and sizes "500g". A comma between digits belongs to their number. */
const betweenWords = /\s+|,(?!\d)|(?<!\d),|(?<=\d)(?=[a-z])/;

/**
 * A word as a pattern. Some write 1,5 and some 1.5, and a number is no part of another: "2%" is not in "3,2%". A number
 * that has its unit is complete: "1 l" is not "1,5 l".
 */
const patternOf = (word: string, at: number, { length }: readonly string[]) =>
  word
    .replace(/\W/g, (sign) => (sign === ',' || sign === '.' ? '[,.]' : `\\${sign}`))
    .replace(/^(?=\d)/, '(?<!\\d|\\d[,.])')
    .replace(/(?<=\d)$/, at < length - 1 ? '(?![,.]?\\d)' : '');

/** Where a word begins. Sizes may be written "500g". */
const start = '(?<![a-z])';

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

/**
 * The patterns by which a text has a word, the best last. It need not be typed to its end, but to have "rice" in "price"
 * is not enough. Singular and plural find each other, and a long stem a related word: "truskawka" finds "Lody truskawkowe".
 */
const waysToHave = (word: string) => {
  const stem = stemOf(word);
  const forms = formsOf(word);
  return [start + (stem.length > 4 ? stem : word), `${start}${forms}\\b`, t.named(forms), t.named(word)];
};

/**
 * The patterns by which a text is only similar. Either it is about the same, whatever its size, or a compound ends so: a
 * watermelon is a melon. There little may differ, and short words do not count: "cola" would be in "broccoli", and
 * "zupy" in "keczup".
 */
const waysToResemble = (word: string) => {
  const stem = word.replace(/(?:ies|[ays])$/, '');
  return [
    ...(/[a-z]{3}/.test(word) ? [t.named(formsOf(word))] : []),
    ...(/[a-z]{4}/.test(stem) ? [`[a-z]{3}${stem}(?:ies|[ays])?\\b`] : []),
  ];
};

/** A search for a typed text. Words with fewer letters than `shortestWord` do not count. */
export function textSearch(typed: string, shortestWord = 1) {
  const words = folded(typed)
    .split(betweenWords)
    .filter((word) => word.length >= shortestWord);
  const patterns = words.map(patternOf);
  const wanted = patterns.map((word) => waysToHave(word).map((way) => new RegExp(way)));
  const asTyped = patterns.map((word) => new RegExp(start + word));
  const similar = patterns.flatMap(waysToResemble).map((way) => new RegExp(way));
  /** How many of the words the text has. */
  const count = (text: string) => {
    const searched = folded(text);
    return wanted.filter((ways) => ways.some((way) => way.test(searched))).length;
  };
  return {
    words,
    count,
    /** How well the text fits, to sort by. */
    rank: (text: string) => {
      const searched = folded(text);
      return wanted.reduce((sum, ways) => sum + 1 + ways.findLastIndex((way) => way.test(searched)), 0);
    },
    /** Whether the text has every word, in any order. Without words every text fits. */
    finds: (text: string) => count(text) === words.length,
    /** Whether the text has every word as it was typed. In a description other forms mislead: fruit is "juicy", but no juice. */
    mentions: (text: string) => {
      const searched = folded(text);
      return asTyped.every((way) => way.test(searched));
    },
    /** Whether the text names what one of the words does: for "woda mineralna", any water. */
    resembles: (text: string) => {
      const searched = folded(text);
      return similar.some((way) => way.test(searched));
    },
  };
}
