import { card } from '../pictures/drawings/places.ts';
import { svg } from '../pictures/svg.ts';

/** The drawing on the app's card button. */
export const cardButton = svg(200, 200, card(''));
