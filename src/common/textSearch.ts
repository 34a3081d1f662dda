const letterMarks = /\p{M}/gu;

/** In small letters and without their marks: "zurek" finds "Żurek". */
const folded = (text: string) =>
  text.normalize('NFD').replace(letterMarks, '').toLowerCase().replaceAll('ł', 'l');

/** Addresses are written "Kraków, Polna". A comma between digits belongs to their number. */
const betweenWords = /\s+|,(?!\d)|(?<!\d),/;

/** A search for a typed text. Words with fewer letters than `shortestWord` do not count. */
export function textSearch(typed: string, shortestWord = 1) {
  const words = folded(typed)
    .split(betweenWords)
    .filter((word) => word.length >= shortestWord);
  /** How many of the words the text holds. */
  const count = (text: string) => {
    const searched = folded(text);
    return words.filter((word) => searched.includes(word)).length;
  };
  /** How many of them begin a word of the text: "wroclaw" means Wrocław before Inowrocław. */
  const countBeginnings = (text: string) => {
    const searched = folded(text).split(/[\s-]+/);
    return words.filter((word) => searched.some((one) => one.startsWith(word))).length;
  };
  return {
    words,
    count,
    /** How well the text fits, to sort by. */
    rank: (text: string) => count(text) + countBeginnings(text),
    /** Whether the text holds every word, in any order. Without words every text fits. */
    finds: (text: string) => count(text) === words.length,
  };
}
