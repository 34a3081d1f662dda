import type { Language } from '../../src/model/configuration/Language.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { type Drawing, ellipse, flat, place } from './drawings/drawing.ts';
import { inLines, lettering, svg } from './svg.ts';

/** What a picture with words on it says and shows. */
export interface Banner {
  headline: Both;
  /** A second, smaller line. */
  below?: Both;
  colours: readonly [upper: string, lower: string];
  /** Up to three things; the first stands in front. */
  shows: readonly Drawing[];
}

const background = (width: number, height: number, [upper, lower]: Banner['colours']) =>
  `<defs><linearGradient id="ground" x2="0.4" y2="1"><stop stop-color="${upper}"/><stop offset="1" stop-color="${lower}"/></linearGradient></defs>` +
  `<path d="M0 0h${width}v${height}H0z" fill="url(#ground)"/>` +
  flat(ellipse(width * 0.88, height * 0.12, height * 0.22), '#fff', 0.1) +
  flat(ellipse(width * 0.06, height * 0.5, height * 0.16), '#fff', 0.08) +
  flat(ellipse(width * 0.5, height * 1.02, width * 0.62, height * 0.3), '#fff', 0.2);

const thing = (drawing: Drawing, x: number, y: number, size: number) =>
  flat(ellipse(x + size / 2, y + size * 0.92, size * 0.38, size * 0.05), '#000', 0.18) +
  place(drawing('ZIVMORA'), x, y, size);

/** Where the things behind the first one stand, in parts of its size. */
const beside = { aside: 0.55, back: 0.08 };
const closeBehind = { aside: 0.35, back: 0.42 };

function things(
  [front, left, right]: readonly Drawing[],
  centre: number,
  ground: number,
  size: number,
  { aside, back } = beside,
) {
  // Two things stand to the left and the right of the centre.
  const middle = left && !right ? centre + size * aside * 0.4 : centre;
  const behind = (drawing: Drawing | undefined, side: number) =>
    drawing
      ? thing(drawing, middle + size * (side * aside - 0.39), ground - size * (0.78 + back), size * 0.78)
      : '';
  return (
    behind(left, -1) + behind(right, 1) + (front ? thing(front, middle - size / 2, ground - size, size) : '')
  );
}

/**
 * A picture for a card. Cards of other proportions cut its sides and its bottom, which a price tag may cover too, so all that
 * matters is at the top in the middle.
 */
export function banner({ headline, below, colours, shows }: Banner, language: Language): string {
  const lines = inLines(inLanguage(language, headline), 12);
  const second = below ? inLines(inLanguage(language, below), 18) : '';
  const x = 320;
  const width = 290;
  return svg(
    640,
    696,
    background(640, 696, colours) +
      lettering(lines, { x, y: 104, width, size: 56 }) +
      lettering(second, { x, y: 94 + lines.length * 58, width, size: 30, weight: 600 }) +
      things(shows, x, 510, 260),
  );
}

/** The same for a small circle, in which no words could be read. */
export const roundBanner = ({ colours, shows }: Banner): string =>
  svg(240, 240, background(240, 240, colours) + things(shows, 120, 190, 130));

/** The same for a message, which has its words beside or below it. */
export const wideBanner = ({ colours, shows }: Banner): string =>
  svg(800, 420, background(800, 420, colours) + things(shows, 400, 394, 350));

/** The same for a phone's whole display, or for a narrow strip of it: so the edges may be cut. */
export function tallBanner({ headline, below, colours, shows }: Banner, language: Language): string {
  const lines = inLines(inLanguage(language, headline), 12);
  const second = below ? inLanguage(language, below) : '';
  const x = 360;
  const width = 420;
  return svg(
    720,
    1280,
    background(720, 1280, colours) +
      lettering(lines, { x, y: 330, width, size: 84 }) +
      lettering(second, { x, y: 320 + lines.length * 92, width, size: 40, weight: 600 }) +
      things(shows, x, 1040, 330, closeBehind),
  );
}
