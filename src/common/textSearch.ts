const letterMarks = /\p{M}/gu;

/** In small letters and without their marks: whoever types "zurek" means "Żurek". */
const folded = (text: string) =>
  text.normalize('NFD').replace(letterMarks, '').toLowerCase().replaceAll('ł', 'l');

/** A search for what somebody has typed. Words count from so many letters on. */
export function textSearch(typed: string, shortestWord = 1) {
  const words = folded(typed)
    .split(/\s+/)
    .filter((word) => word.length >= shortestWord);
  /** How many of the words the text holds. */
  const count = (text: string) => {
    const searched = folded(text);
    return words.filter((word) => searched.includes(word)).length;
  };
  return {
    words,
    count,
    /** Whether the text holds every word, in whatever order. No word narrows nothing. */
    finds: (text: string) => count(text) === words.length,
  };
}
