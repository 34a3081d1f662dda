const letterMarks = /\p{M}/gu;

/** In small letters and without their marks: "zurek" finds "Żurek". */
const folded = (text: string) =>
  text.normalize('NFD').replace(letterMarks, '').toLowerCase().replaceAll('ł', 'l');

/** Addresses are written "Kraków, Polna", and sizes "500g". A comma between digits belongs to their number. */
const betweenWords = /\s+|,(?!\d)|(?<!\d),|(?<=\d)(?=[a-z])/;

/** A word as a pattern. Some write 1,5 and some 1.5, and a number is no part of another: "2%" is not in "3,2%". */
const patternOf = (word: string) =>
  word
    .replace(/\W/g, (sign) => (sign === ',' || sign === '.' ? '[,.]' : `\\${sign}`))
    .replace(/^(?=\d)/, '(?<!\\d|\\d[,.])');

/** The patterns by which a text can have a word, the best last. */
export type WaysToHave = (word: string) => string[];

/** "wroclaw" means Wrocław before Inowrocław. */
const asTyped: WaysToHave = (word) => [word, `\\b${word}`];

/** A search for a typed text. Words with fewer letters than `shortestWord` do not count. */
export function textSearch(typed: string, shortestWord = 1, waysToHave = asTyped) {
  const words = folded(typed)
    .split(betweenWords)
    .filter((word) => word.length >= shortestWord);
  const wanted = words.map((word) => waysToHave(patternOf(word)).map((way) => new RegExp(way)));
  /** How many of the words the text holds. */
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
    /** Whether the text holds every word, in any order. Without words every text fits. */
    finds: (text: string) => count(text) === words.length,
  };
}
