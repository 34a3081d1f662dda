import { cleanMarkup } from '../../src/components/receivedText/cleanMarkup.ts';

/** What a received text becomes before it is shown. */
const cleaned = (markup: string) => {
  const place = document.createElement('div');
  place.append(cleanMarkup(markup));
  return place.innerHTML;
};
export type Cleaned = typeof cleaned;
Object.assign(globalThis, { cleaned });
