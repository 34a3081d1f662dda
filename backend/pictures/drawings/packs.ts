/*
 * Builds packs as SVG fragments. Each exported function first takes colours and, in most cases, a
 * picture for the label, and returns a Drawing that still waits for the maker's name. The parts
 * are joined as strings in painting order, so a later part covers an earlier one, and moving a
 * line changes what is visible. Names go through the name helper and label pictures through motif;
 * both give an empty string when there is nothing to show. The fill url(#side) refers to an
 * element with the id side, which the surrounding SVG has to contain.
 */
import { box, type Drawing, ellipse, flat, line, place, solid } from './drawing.ts';

/**
 * Both fields are optional, and so is the whole object. The packs read second differently: bottle,
 * flask, tub, tube and sprayer take the exact string '#fff' as "not chosen" and give the cap or
 * lid a colour of their own, while jar starts from red. The comparison is by text, so '#ffffff'
 * would count as a chosen colour. The tin reads only shows, and rolls takes no Look.
 */
interface Look {
  /** Of the lid, the cap or the label; white when it is left out. */
  second?: string;
  /** What the label shows. */
  shows?: Drawing;
}

/**
 * Default colour of the maker's name. Packs that print the name on a band of the second colour use
 * it only while that band is '#fff', and switch to white letters on other colours.
 */
const dark = '#2b2b33';

/** The maker's name across a label. */
const name = (maker: string, x: number, y: number, width: number, size = 15, colour = dark) =>
  maker
    ? `<text x="${x}" y="${y}" font-size="${size}" font-weight="800" text-anchor="middle" fill="${colour}" textLength="${width}" lengthAdjust="spacingAndGlyphs">${maker}</text>`
    : '';

/**
 * Takes the centre of the picture, while place wants its upper left corner, hence the half size
 * taken off: 36 wide around 100, 138 starts at 82, 120. The inner drawing is called with an empty
 * maker, so a pack shown on another pack's label carries no name of its own.
 */
const motif = (shows: Drawing | undefined, x: number, y: number, size: number) =>
  shows ? place(shows(''), x - size / 2, y - size / 2, size) : '';

/**
 * The label is painted in layers: white, a thin tint of the second colour, name and motif, and at
 * last the side shading, which lies over the print so that it seems to bend with the glass. With
 * the default second colour the tint stays white and the cap turns red. The name is forced to a
 * width of 72 on a label of 84, which leaves 6 on either side; short names are stretched and long
 * ones squeezed.
 */
export const bottle =
  (drink: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid(
      'M84 30h32v18c0 14 26 24 26 52v72c0 8-4 10-12 10H70c-8 0-12-2-12-10v-72c0-28 26-38 26-52z',
      drink,
      'side',
    ) +
    solid(box(81, 14, 38, 20, 4), second === '#fff' ? '#e53935' : second, 'side') +
    flat('M58 100h84v58H58z', '#fff') +
    flat('M58 100h84v58H58z', second, 0.18) +
    name(maker, 100, 118, 72) +
    motif(shows, 100, 138, 36) +
    flat('M58 100h84v58H58z', 'url(#side)', 0.5);

/** A flat bottle with a grip: oil, detergent, shampoo. */
export const flask =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid(
      'M76 50h48c4 14 28 20 30 44l6 76c0 8-4 12-12 12H52c-8 0-12-4-12-12l6-76c2-24 26-30 30-44z',
      colour,
      'side',
    ) +
    solid(box(80, 18, 40, 34, 6), second === '#fff' ? '#f2f2f2' : second, 'side') +
    flat(box(52, 96, 96, 70, 12), '#fff', 0.94) +
    name(maker, 100, 118, 78) +
    motif(shows, 100, 142, 42);

/**
 * The wavy band is drawn twice with the same path, first in its colour and then, over name and
 * motif, as shading; change both paths together. The lid comes last because it has to cover the
 * upper edge of the body: its ellipse reaches from 100 - 42 = 58 to 142, just like that edge.
 */
export const can =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M58 34h84l8 14v118l-8 14H58l-8-14V48z', colour, 'side') +
    flat('M50 76c30 16 70-16 100 0v60c-30-16-70 16-100 0z', second) +
    name(maker, 100, 98, 78, 16, second === '#fff' ? dark : '#fff') +
    motif(shows, 100, 120, 38) +
    flat('M50 76c30 16 70-16 100 0v60c-30-16-70 16-100 0z', 'url(#side)', 0.7) +
    solid(ellipse(100, 34, 42, 7), '#cfd4d8', 'side') +
    flat(ellipse(100, 34, 12, 3), '#8d959b');

/** A low tin, for fish, vegetables and pet food. */
export const tin =
  (colour: string, { shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M22 84v78c0 12 36 20 78 20s78-8 78-20V84z', '#c9ced2', 'side') +
    solid('M22 96v56c0 12 36 20 78 20s78-8 78-20V96c0 12-36 20-78 20s-78-8-78-20z', colour, 'side') +
    solid(ellipse(100, 84, 78, 22), '#e1e5e8', 'top') +
    flat(ellipse(100, 84, 64, 16), '#c4cacf') +
    line('M92 78c8-4 18-4 22 2', '#8f979d', 5) +
    flat(ellipse(100, 144, 50, 22), '#fff', 0.95) +
    name(maker, 78, 149, 44, 13) +
    motif(shows, 126, 144, 36);

/**
 * Two faces are visible. The front runs from x = 52 to 118, so name and motif are centred on 85
 * and not on 100. The side face is painted a second time in thin black to look darker than the
 * front. The name stays dark whatever the second colour is, so the band needs a light one. The
 * round cap comes last, on top of the slope.
 */
export const carton =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M52 62l18-26h64l-16 26z', colour, 'top') +
    solid('M118 62l16-26 16 26v110l-14 10h-18z', colour, 'side') +
    flat('M118 62l16-26 16 26v110l-14 10h-18z', '#000', 0.14) +
    solid(box(52, 62, 66, 120, 2), colour, 'side') +
    solid(box(70, 22, 64, 16, 2), colour, 'top') +
    flat('M52 84h66v46c-20 14-46-6-66 8z', second) +
    name(maker, 85, 104, 56) +
    motif(shows, 85, 142, 56) +
    solid(ellipse(97, 50, 10, 8), '#fff', 'top');

/**
 * Here the second colour is the lid and is used as given, so '#fff' really makes a white lid. The
 * label has a fixed cream colour, which keeps the dark name readable with any content. The lid
 * ends at y = 24 + 30 = 54, exactly where the glass begins; move both together.
 */
export const jar =
  (content: string, { second = '#c62828', shows }: Look = {}): Drawing =>
  (maker) =>
    solid(
      'M50 54h100c14 10 18 20 18 34v74c0 14-8 20-20 20H52c-12 0-20-6-20-20V88c0-14 4-24 18-34z',
      content,
      'side',
    ) +
    line('M44 84c2-10 6-16 12-20', '#fff', 7, 0.5) +
    solid(box(42, 24, 116, 30, 7), second, 'side') +
    flat(box(44, 92, 112, 66, 8), '#fffaf0') +
    name(maker, 100, 112, 88) +
    motif(shows, 100, 136, 46);

/**
 * The roles of the colours are swapped here: second paints the cup itself, while colour paints the
 * wave and tints the lid. The shading of the wave comes before the name and the motif, so these
 * stay unshaded. The name has a white strip of its own, 84 wide for 66 of text, and is therefore
 * readable on any wave.
 */
export const cup =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M36 62h128l-16 112c-2 6-6 8-12 8H64c-6 0-10-2-12-8z', second, 'side') +
    flat('M38 76c40 22 84-16 124 4l-12 84c-34 14-66 14-100 0z', colour) +
    flat('M38 76c40 22 84-16 124 4l-12 84c-34 14-66 14-100 0z', 'url(#side)', 0.8) +
    solid(ellipse(100, 60, 68, 14), '#e6e9ec', 'top') +
    flat(ellipse(100, 58, 60, 10), colour, 0.55) +
    flat(box(58, 92, 84, 22, 11), '#fff') +
    name(maker, 100, 108, 66) +
    motif(shows, 100, 140, 50);

/** A flat tub: spreads, ice cream, salads. */
export const tub =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M20 92h160l-12 78c-2 8-6 10-12 10H44c-6 0-10-2-12-10z', colour, 'side') +
    solid(
      'M12 78c0-8 6-12 14-12h148c8 0 14 4 14 12v14c0 6-4 8-8 8H20c-4 0-8-2-8-8z',
      second === '#fff' ? '#f4f4f4' : second,
      'top',
    ) +
    flat(box(38, 108, 124, 60, 14), '#fff', 0.94) +
    name(maker, 78, 142, 68, 16) +
    motif(shows, 136, 138, 50);

/** A soft bag: crisps, coffee, pasta, sweets, frozen vegetables. */
export const bag =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M42 26h116c-2 12 10 40 8 78-2 30 4 54-6 76H40c-10-22-4-46-6-76-2-38 10-66 8-78z', colour, 'side') +
    flat('M42 26h116l-2 14H44zM40 180h120l2-12H38z', '#000', 0.16) +
    line('M54 56c-6 20-6 60-2 96M148 60c4 24 4 60 0 92', '#fff', 5, 0.3) +
    flat('M50 66h100v28c-30 10-70 10-100 0z', second) +
    name(maker, 100, 87, 84, 17, second === '#fff' ? dark : '#fff') +
    motif(shows, 100, 132, 74);

/**
 * A box seen from the front, with a narrow side on the right that is darkened by a second layer of
 * black. The front reaches from x = 38 to 146, which puts name and motif at its middle, 92. The
 * name lies on the wavy band, so its colour follows that of the band.
 */
export const packet =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid('M146 36l18 12v122l-18 12z', colour, 'side') +
    flat('M146 36l18 12v122l-18 12z', '#000', 0.22) +
    solid(box(38, 36, 108, 146, 3), colour, 'top') +
    flat('M38 60c36-16 72 14 108-2v38c-36 14-72-16-108 0z', second) +
    name(maker, 92, 84, 86, 17, second === '#fff' ? dark : '#fff') +
    motif(shows, 92, 136, 76);

/** A long wrapped thing: chocolate, wafers, soap. */
export const bar =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    `<g transform="rotate(-12 100 110)">${
      solid('M14 74l10 8 10-8v80l-10-8-10 8zM186 74l-10 8-10-8v80l10-8 10 8z', colour, 'top') +
      solid(box(26, 68, 148, 92, 6), colour, 'top') +
      flat('M26 92c50-14 98 14 148 0v42c-50 14-98-14-148 0z', second) +
      name(maker, 78, 120, 76, 18, second === '#fff' ? dark : '#fff') +
      motif(shows, 142, 114, 48)
    }</g>`;

/**
 * The tube stands on its cap. The cap is drawn first and begins at y = 156, while the body ends at
 * 20 + 138 = 158, so the body overlaps it by 2 and no gap shows. The label narrows from 94 to 80
 * along with the body; the name, 70 wide, fits at either end.
 */
export const tube =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid(box(84, 156, 32, 26, 4), second === '#fff' ? '#e8e8e8' : second, 'side') +
    solid('M46 20h108l-20 138H66z', colour, 'side') +
    flat('M46 20h108l-2 12H48z', '#000', 0.15) +
    flat('M53 52h94l-7 50H60z', '#fff', 0.95) +
    name(maker, 100, 82, 70, 15) +
    motif(shows, 100, 126, 42);

/** A sprayer: window cleaner, bathroom cleaner. */
export const sprayer =
  (colour: string, { second = '#fff', shows }: Look = {}): Drawing =>
  (maker) =>
    solid(
      'M64 22h58c10 0 18 8 20 18h-26v16H92V44c-14 0-24-4-28-14z',
      second === '#fff' ? '#e53935' : second,
      'top',
    ) +
    line('M120 48c4 8 4 14 2 22', '#8f1d1a', 7) +
    solid(
      'M88 56h32c2 16 26 24 28 48v70c0 6-4 8-10 8H70c-6 0-10-2-10-8v-70c2-24 26-32 28-48z',
      colour,
      'side',
    ) +
    flat(box(66, 102, 76, 62, 8), '#fff', 0.94) +
    name(maker, 104, 120, 62, 13) +
    motif(shows, 104, 142, 40);

/** Rolls in film: paper towels and toilet paper. */
export const rolls =
  (colour: string): Drawing =>
  (maker) =>
    [40, 100, 160]
      .map(
        (x) =>
          solid(`M${x - 30} 52v112c0 8 14 14 30 14s30-6 30-14V52z`, '#fbfbf8', 'side') +
          solid(ellipse(x, 52, 30, 11), '#fff', 'top') +
          flat(ellipse(x, 52, 10, 4), '#b59a72'),
      )
      .join('') +
    flat('M10 84c60 20 120-16 180 0v52c-60 20-120-16-180 0z', colour, 0.92) +
    name(maker, 100, 118, 118, 22, '#fff');
