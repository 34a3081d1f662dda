/*
 * Draws fruit by laying SVG strings over each other. Seeds and berries are one small shape
 * repeated with scatter(), and the order of the places decides which berry is in front. Stalks go
 * on after the body of an apple or a pear, but before cherries and grapes, which cover their ends.
 * ellipse() takes radii, so a grape of 17 is 34 wide.
 */
import { type Drawing, ellipse, flat, line, place, scatter, solid } from './drawing.ts';

/**
 * Its base, 104 46, lies on the stroke of the stem below, so the two must move together.
 */
const leaf = 'M104 46c6-22 30-30 50-22-6 20-28 32-50 22z';
const stem = 'M101 64c-1-14 2-24 9-34';

export const apple =
  (colour = '#d8322c'): Drawing =>
  () =>
    solid(
      'M100 62c-16-16-62-12-64 36-2 44 32 84 52 84 6 0 8-3 12-3s6 3 12 3c20 0 54-40 52-84-2-48-48-52-64-36z',
      colour,
    ) +
    flat('M80 61c10 9 30 9 40 0-8-4-15-3-20 1-5-4-12-5-20-1z', '#000', 0.18) +
    line(stem, '#6d4321', 6) +
    solid(leaf, '#5f9e2f', 'top');

export const pear: Drawing = () =>
  solid(
    'M102 46c-17 0-26 14-28 34-3 22-34 32-34 62 0 27 26 40 60 40s60-13 60-40c0-30-29-40-32-62-2-20-9-34-26-34z',
    '#c7cf3d',
  ) +
  scatter(
    [
      [74, 140],
      [88, 156],
      [112, 148],
      [126, 132],
      [96, 124],
      [108, 104],
    ],
    (x, y) => flat(ellipse(x, y, 1.8), '#7d7a1e', 0.6),
  ) +
  line('M103 48c0-10 4-18 12-24', '#6d4321', 6) +
  solid('M110 38c8-16 28-20 42-12-6 16-24 22-42 12z', '#5f9e2f', 'top');

/**
 * Two fruits, of which the paler is painted second, in front. The brown stalk and tip are fitted
 * to its ends alone and must follow its path if that changes.
 */
export const banana: Drawing = () =>
  solid(
    'M60 34c-10 58 20 116 96 128 8 1 12 8 6 13-20 14-70 8-104-26C30 120 24 76 40 36c2-8 18-10 20-2z',
    '#f2b81d',
    'top',
  ) +
  solid(
    'M74 30c4 54 30 96 92 106 9 1 12 9 7 14-32 16-80 2-106-34C50 92 48 60 54 32c3-8 19-9 20-2z',
    '#fbd335',
    'top',
  ) +
  flat('M54 34l-6-12c-1-5 20-7 20-1l6 13c-4 4-16 4-20 0z', '#8a6a1c') +
  flat('M166 136l10 2c5 3 3 12-3 13l-7-2z', '#6b4f16');

/**
 * A cut face over the whole field, which citrus() shrinks to 98, or 0.49. Nine wedges in steps of
 * 40 degrees close the circle. Each is about 37 degrees wide and starts 8 above the centre, so
 * pale lines and a pale middle stay free.
 */
const slice = (rind: string, flesh: string) =>
  flat(ellipse(100, 100, 92), rind) +
  flat(ellipse(100, 100, 82), '#fff4da') +
  Array.from(
    { length: 9 },
    (_, at) => `<path d="M100 92L78 34q22-14 44 0z" fill="${flesh}" transform="rotate(${at * 40} 100 100)"/>`,
  ).join('');

/** A whole one and a slice of it: orange, lemon, lime or grapefruit. */
export const citrus =
  (rind = '#f6921e', flesh = '#fbb040'): Drawing =>
  () =>
    solid(ellipse(86, 108, 66), rind) +
    flat(ellipse(80, 46, 5, 3), '#5b7d22') +
    place(slice(rind, flesh), 90, 86, 98);

/**
 * Takes the colour first and gives back what scatter() wants, a function of x and y.
 */
const grape = (colour: string) => (x: number, y: number) => solid(ellipse(x, y, 17), colour);

/**
 * Rows of four, three, two, two and one, painted downwards so that lower grapes overlap upper
 * ones. The last reaches 165 + 17 = 182, the ground.
 */
export const grapes =
  (colour = '#6d2f7d'): Drawing =>
  () =>
    line('M100 60c0-14 4-24 12-32', '#6d4321', 6) +
    solid('M96 54c-20-24-50-22-64-10 12 18 40 26 64 10z', '#6da334', 'top') +
    scatter(
      [
        [54, 72],
        [82, 66],
        [112, 68],
        [142, 74],
        [66, 98],
        [96, 94],
        [128, 98],
        [80, 122],
        [112, 122],
        [92, 146],
        [114, 144],
        [102, 165],
      ],
      grape(colour),
    );

export const strawberry: Drawing = () =>
  solid('M100 184c-30-10-62-56-58-92 3-24 32-28 58-18 26-10 55-6 58 18 4 36-28 82-58 92z', '#e02b36') +
  scatter(
    [
      [66, 96],
      [92, 92],
      [118, 94],
      [138, 102],
      [74, 120],
      [100, 118],
      [126, 122],
      [88, 144],
      [112, 146],
      [100, 166],
    ],
    (x, y) => flat(ellipse(x, y, 2.8, 4), '#ffd76a'),
  ) +
  solid(
    'M100 82c-12 8-22 4-28 12-4-12-18-14-26-22 12-2 20-12 34-10 2-10 10-16 20-22 10 6 18 12 20 22 14-2 22 8 34 10-8 8-22 10-26 22-6-8-16-4-28-12z',
    '#4f9a34',
    'top',
  );

const bead = (colour: string) => (x: number, y: number) => solid(ellipse(x, y, 14), colour);

/**
 * There is no body behind the beads: they alone make up the shape, so a place left out leaves a
 * hole.
 */
export const raspberry: Drawing = () =>
  scatter(
    [
      [72, 78],
      [100, 72],
      [128, 78],
      [60, 100],
      [84, 96],
      [112, 96],
      [138, 102],
      [70, 122],
      [98, 120],
      [126, 124],
      [82, 144],
      [112, 146],
      [98, 164],
    ],
    bead('#d1345b'),
  ) + solid('M100 74c-12 0-28 0-40-8 14-4 24-10 40-26 16 16 26 22 40 26-12 8-28 8-40 8z', '#5a9b3b', 'top');

/**
 * After its first point the star's path is relative, so it moves with the berry. It reaches from y
 * - 20 to y + 10, a little above the middle.
 */
const blueberry = (x: number, y: number) =>
  solid(ellipse(x, y, 34), '#41508f') +
  `<path d="M${x} ${y - 20}l5 8 9 0-5 8 5 8-10-1-4 7-4-7-10 1 5-8-5-8 9 0z" fill="#232c5c"/>`;

export const blueberries: Drawing = () =>
  scatter(
    [
      [64, 100],
      [132, 96],
      [54, 146],
      [100, 134],
      [146, 146],
    ],
    blueberry,
  ) + solid('M100 76c-6-24 10-40 32-44 4 22-8 40-32 44z', '#5f9e2f', 'top');

/**
 * Both stalks end at 136 32, beside the leaf, and start inside the fruits, which are painted over
 * them.
 */
export const cherries: Drawing = () =>
  line('M66 118c4-40 28-70 70-86M132 126c-4-36-2-66 4-94', '#5c7d2a', 6) +
  solid(ellipse(66, 140, 38), '#b71c3a') +
  solid(ellipse(134, 146, 36), '#c62542') +
  solid('M132 34c-26-16-56-8-72 10 20 14 52 14 72-10z', '#5f9e2f', 'top');

/** Peach, plum or nectarine. */
export const stoneFruit =
  (colour = '#f58f5a'): Drawing =>
  () =>
    solid(ellipse(100, 116, 66, 66), colour) +
    line('M104 52c-22 24-26 76-8 126', '#000', 4, 0.16) +
    line('M102 54c0-8 2-14 6-20', '#6d4321', 6) +
    solid('M106 46c10-20 36-22 54-12-10 18-34 24-54 12z', '#5f9e2f', 'top');

/**
 * Three half ellipses hang from the same line, y 86. Their left ends at 14, 25 and 34 leave a
 * green rind of 11 and a pale one of 9.
 */
export const watermelon: Drawing = () =>
  solid('M14 86a86 88 0 0 0 172 0z', '#3f8f3c', 'top') +
  flat('M25 86a75 76 0 0 0 150 0z', '#eaf3c4') +
  solid('M34 86a66 66 0 0 0 132 0z', '#ee4856', 'top') +
  scatter(
    [
      [62, 104],
      [90, 100],
      [118, 102],
      [142, 104],
      [76, 124],
      [104, 124],
      [128, 122],
      [98, 142],
    ],
    (x, y) => flat(ellipse(x, y, 3, 5), '#3a2226'),
  );
