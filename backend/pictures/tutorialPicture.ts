import { tutorials } from '../signIn/tutorials.ts';
import { ellipse, flat, place } from './drawings/drawing.ts';
import { svg } from './svg.ts';

/** What a page of a tutorial shows, before a quiet ground. */
export function tutorialPicture(tutorialId?: string, page?: string): string | undefined {
  const shown = tutorials[Number(tutorialId) - 1]?.pages[Number(page)];
  if (!shown) return undefined;
  return svg(600, 480, flat(ellipse(300, 240, 220), '#fff6a3') + place(shown.shows('ZIVMORA'), 130, 60, 340));
}
