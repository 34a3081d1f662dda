import { cleanMarkup } from '../../src/components/receivedText/cleanMarkup.ts';

/** The markup as the app would show it. */
const cleaned = (markup: string) => {
  const place = document.createElement('div');
  place.append(cleanMarkup(markup));
  return place.innerHTML;
};
export type Cleaned = typeof cleaned;
/** What scripts find under a name in the window, while the page shows the markup. */
const found = (markup: string, name: string) => {
  document.body.append(cleanMarkup(markup));
  return (window as unknown as Record<string, unknown>)[name];
};
export type Found = typeof found;
Object.assign(globalThis, { cleaned, found });
