import { cleanMarkup } from '../../src/components/receivedText/cleanMarkup.ts';

/** The markup as the app would show it. */
const cleaned = (markup: string) => {
  const place = document.createElement('div');
  place.append(cleanMarkup(markup));
  return place.innerHTML;
};
export type Cleaned = typeof cleaned;
Object.assign(globalThis, { cleaned });
