import { texts } from '../runtime/values/texts.ts';

/**
 * The words and numbers of a text, in small letters and without their marks: "zurek" finds "Żurek". Some write "1,5l" and
 * some "1.5 l", some "ice-cream" and some "ice cream".
 */
const wordsOf = (text: string): readonly string[] =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replaceAll('ł', 'l')
    .replaceAll(',', '.')
    .match(/\d+(?:\.\d+)*|%+|[^\s\d\p{P}]+/gu) ?? [];

/**
 * What the forms of a word share, in Polish and in English, and the adjectives made of it: "cherry" and "cherries",
 * "truskawka" and "truskawkowe", "wołowina" and "wołowe". Small ones lose their "k" too: "kiełbaski" are "kiełbasa". After
 * a short stem it stays, or "wódka" would be "woda", and only the "e" before it goes: "kubek" and "kubki".
 */
const stemOf = (word: string) =>
  word
    .replace(/(?<=\w{3})(?:[aeiouys]|ow|em|(?<=\w{4})(?:in|ami|ach))+$/, '')
    .replace(/(?<=\w{4}|^jaj)(?:as)?e?k$|(?<=\w{3})e(?=k$)/, '');

/** Forms of a word begin alike. Most words differ there, which is seen sooner than their stems. */
const areForms = (word: string, typed: string) =>
  word.startsWith(typed.slice(0, 3)) && stemOf(word) === stemOf(typed);

/**
 * A long stem makes other words too: "ziemniak" and "ziemniaczane". And a compound ends like what it is: a watermelon is a
 * melon. There short words do not count, or "cola" would be in "broccoli".
 */
const areAkin = (word: string, typed: string) => {
  if (word.startsWith(typed.slice(0, 3))) return stemOf(typed).length > 4 && word.startsWith(stemOf(typed));
  const [compound = '', end = ''] = [word, typed].map((one) => one.replace(/(?:ies|[ays])$/, ''));
  return end.length > 3 && compound.length > end.length + 2 && compound.endsWith(end);
};

/** Up to the word that says what a name names: "Szynka" in "Szynka wędzona, 150 g", "Smoked ham" in "Smoked ham in slices". */
const t = texts({
  'pl-PL': { named: (name: string) => name.replace(/\s.*/, '') },
  'en-001': { named: (name) => name.replace(/(?:,| \d| (?:for|in|with) ).*/, '') },
});

/**
 * How a text has a typed word, the best last: one that is akin, one that begins so and may be meant while somebody types, or
 * the whole word in any form, best where it is what the text names.
 */
export const Fit = { none: 0, akin: 1, begins: 2, whole: 3, named: 4, namedAsTyped: 5 };

/** A search for a typed text. Words with fewer letters than `shortestWord` do not count. */
export function textSearch(typed: string, shortestWord = 1) {
  const words = wordsOf(typed).filter(({ length }) => length >= shortestWord);
  /** Whether a text's word begins like the wanted one. A number that has its unit is complete: "1 l" is not "1,5 l". */
  const begins = (word: string, wanted: string, at: number) =>
    /\d/.test(wanted) && at < words.length - 1 ? word === wanted : word.startsWith(wanted);

  /** How each of the typed words is among those of a text. */
  const fitsAmong = (present: readonly string[], named = '') =>
    words.map((wanted, at) => {
      if (named === wanted) return Fit.namedAsTyped;
      if (areForms(named, wanted)) return Fit.named;
      if (present.some((word) => areForms(word, wanted))) return Fit.whole;
      if (present.some((word) => begins(word, wanted, at))) return Fit.begins;
      return present.some((word) => areAkin(word, wanted)) ? Fit.akin : Fit.none;
    });
  const fits = (text: string) => fitsAmong(wordsOf(text), wordsOf(t.named(text)).at(-1));
  const rankOf = (found: readonly number[]) => found.reduce((sum, fit) => sum + fit, 0);

  /**
   * How an offer has all words, in its name or in its description: whole or begun. A description has to have them as they
   * were typed, for there other forms mislead: fruit is "juicy", but no juice. Without all words, an offer is akin if it
   * names what one of them does: for "woda mineralna", any water.
   */
  const fitOf = (inName: readonly number[], description: string) => {
    const begun = wordsOf(description).filter((word) => words.some((one, at) => begins(word, one, at)));
    const least = Math.max(Math.min(...inName), Math.min(...fitsAmong(begun)));
    if (least >= Fit.begins) return Math.min(least, Fit.whole);
    return inName.some((fit) => fit === Fit.akin || fit >= Fit.named) ? Fit.akin : Fit.none;
  };

  return {
    words,
    /** How many of the words the text has. */
    count: (text: string) => fits(text).filter((fit) => fit >= Fit.begins).length,
    /** How well the text fits, to sort by. */
    rank: (text: string) => rankOf(fits(text)),
    /** Whether the text has every word, in any order. Without words every text fits. */
    finds: (text: string) => fits(text).every((fit) => fit >= Fit.begins),
    /** How an offer has the words, and how well its name fits. */
    rate: (name: string, description: string) => {
      const inName = fits(name);
      return { fit: fitOf(inName, description), rank: rankOf(inName) };
    },
  };
}
