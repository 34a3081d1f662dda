/*
 * Builds simple signs as SVG strings in the 200 by 200 field. Many repeat one shape with
 * scatter(), and several derive an angle, a size or a colour from the x or y of the place, so
 * moving a place can change its look as well. A shape turned by a group takes its light with it,
 * as the gradient turns too. drop and flower must be called to get a Drawing; the others are
 * Drawings as they stand.
 */
import { type Drawing, ellipse, flat, line, scatter, solid } from './drawing.ts';

// Drawings for the labels of packs that do not show what is in them.

export const cow: Drawing = () =>
  flat(
    'M30 60c-4-20 14-22 28-8h84c14-14 32-12 28 8-4 16-18 18-24 14l-8 62c-4 24-20 40-38 40s-34-16-38-40l-8-62c-6 4-20 2-24-14z',
    '#f1e7d6',
  ) +
  flat('M58 52h42v44c-16 10-34 0-38-14z', '#3b3f46') +
  flat(ellipse(100, 142, 36, 28), '#f5b9b4') +
  scatter(
    [
      [88, 140],
      [112, 140],
    ],
    (x, y) => flat(ellipse(x, y, 5, 7), '#b3635d'),
  ) +
  scatter(
    [
      [80, 96],
      [122, 96],
    ],
    (x, y) => flat(ellipse(x, y, 6, 8), x < 100 ? '#fff' : '#2b2b33'),
  );

/**
 * Grains are centred 32 above their node and then turned 38 degrees to either side about it, so
 * they fan out upwards in pairs. The node at y 34 gets a single upright grain; the test must
 * follow if that node moves.
 */
export const wheat: Drawing = () =>
  line('M100 184V60', '#c48a1e', 8) +
  scatter(
    [
      [100, 34],
      [100, 70],
      [100, 106],
      [100, 142],
    ],
    (x, y) =>
      y === 34
        ? solid(ellipse(x, y, 13, 24), '#e5ad35')
        : `<g transform="rotate(-38 ${x} ${y})">${solid(ellipse(x, y - 32, 13, 26), '#e5ad35')}</g><g transform="rotate(38 ${x} ${y})">${solid(ellipse(x, y - 32, 13, 26), '#e5ad35')}</g>`,
  );

/**
 * x serves as the angle as well: the bean at 66 is turned by 66 degrees, and its crease with it.
 */
export const beans: Drawing = () =>
  scatter(
    [
      [66, 78],
      [136, 92],
      [84, 146],
    ],
    (x, y) =>
      `<g transform="rotate(${x} ${x} ${y})">${solid(ellipse(x, y, 44, 31), '#6b3f22')}${line(`M${x - 36} ${y}c20-14 48 14 72 0`, '#3a200f', 6)}</g>`,
  );

export const leaves: Drawing = () =>
  solid('M96 176C40 160 24 100 40 50c48 14 72 64 56 126z', '#5c9e3d') +
  solid('M100 176c-10-70 18-118 76-138 10 62-16 120-76 138z', '#7fbf4d') +
  line('M98 176C90 130 70 90 48 62M102 176c6-50 30-90 66-130', '#fff', 4, 0.6);

export const drop =
  (colour = '#2f8fd6'): Drawing =>
  () =>
    solid('M100 18c40 52 62 80 62 108 0 36-28 58-62 58s-62-22-62-58c0-28 22-56 62-108z', colour) +
    line('M64 130c2 18 12 28 26 32', '#fff', 9, 0.7);

/**
 * The bubble at x 70 has radius 40, the others 24. At half opacity, overlapping ones show through
 * each other.
 */
export const bubbles: Drawing = () =>
  scatter(
    [
      [70, 120],
      [136, 90],
      [118, 156],
      [64, 56],
      [160, 140],
    ],
    (x, y) =>
      flat(ellipse(x, y, x === 70 ? 40 : 24), '#6cc4e8', 0.5) +
      line(`M${x - 10} ${y - 12}q4-6 12-6`, '#fff', 6),
  );

/**
 * Petals reach from y 8 to 92 before turning, and the disc of radius 24, painted last, hides their
 * inner ends from y 76.
 */
export const flower =
  (colour = '#b085d6'): Drawing =>
  () =>
    [0, 60, 120, 180, 240, 300]
      .map((turn) => `<g transform="rotate(${turn} 100 100)">${solid(ellipse(100, 50, 25, 42), colour)}</g>`)
      .join('') + solid(ellipse(100, 100, 24), '#ffd447');

/**
 * Squares of 46 in steps of 52 leave gaps of 6; the inner square sits 8 from each edge.
 */
export const cocoa: Drawing = () =>
  scatter(
    [
      [26, 46],
      [78, 46],
      [130, 46],
      [26, 98],
      [78, 98],
      [130, 98],
    ],
    (x, y) =>
      solid(`M${x} ${y}h46v46h-46z`, '#6a3b20', 'top') +
      flat(`M${x + 8} ${y + 8}h30v30h-30z`, '#4d2812', 0.6),
  );

/**
 * x and y are the upper left corner here. The bow is 52 wide and pinched at x + 22, where the dark
 * stroke marks the fold.
 */
export const pasta: Drawing = () =>
  scatter(
    [
      [30, 40],
      [86, 76],
      [40, 112],
      [110, 130],
      [120, 30],
    ],
    (x, y) =>
      solid(`M${x} ${y}l22 12 30-12v44l-30-12-22 12z`, '#f5c352', 'top') +
      line(`M${x + 22} ${y + 14}v16`, '#a8761a', 4),
  );

/**
 * The remainders spread the grains without chance, so the drawing is the same every time. Number 3
 * lands at x 36 + 141 % 130 = 47 and y 44 + 93 = 137, turned by 47 * 3 = 141 degrees.
 */
export const grains: Drawing = () =>
  scatter(
    Array.from({ length: 22 }, (_, at) => [36 + ((at * 47) % 130), 44 + ((at * 31) % 118)] as const),
    (x, y) => `<g transform="rotate(${x * 3} ${x} ${y})">${solid(ellipse(x, y, 15, 6), '#fdf6e0')}</g>`,
  );

export const crisps: Drawing = () =>
  scatter(
    [
      [70, 80],
      [132, 92],
      [90, 134],
      [142, 146],
      [56, 140],
    ],
    (x, y) =>
      solid(`M${x - 34} ${y}c4-26 40-34 62-14 10 14 2 34-20 36-24 4-44-4-42-22z`, '#f4bb3f') +
      line(`M${x - 16} ${y - 4}q14-10 30-2`, '#a8701a', 4, 0.4),
  );

export const nuts: Drawing = () =>
  scatter(
    [
      [66, 76],
      [132, 84],
      [96, 136],
    ],
    (x, y) =>
      `<g transform="rotate(${y} ${x} ${y})">${solid(`M${x} ${y - 42}c30 10 40 34 26 60-8 14-44 14-52 0-14-26-4-50 26-60z`, '#b9783c') + line(`M${x} ${y - 34}v56M${x - 13} ${y - 22}q-6 22 0 42M${x + 13} ${y - 22}q6 22 0 42`, '#7c4a1c', 3, 0.6)}</g>`,
  );

/**
 * The wrapper's ends start 26 from the middle, under the sweet of radius 30. The angles are 66 / 3
 * - 30 = -8 and about 15 degrees.
 */
export const sweets: Drawing = () =>
  scatter(
    [
      [66, 74],
      [134, 118],
    ],
    (x, y) =>
      `<g transform="rotate(${x / 3 - 30} ${x} ${y})">${flat(`M${x - 26} ${y}l-32-20v40zM${x + 26} ${y}l32-20v40z`, x < 100 ? '#f48fb1' : '#81c784')}${solid(ellipse(x, y, 30, 26), x < 100 ? '#e91e63' : '#43a047')}${line(`M${x - 12} ${y - 18}q10 18 0 36M${x + 8} ${y - 20}q10 20 0 40`, '#fff', 5, 0.7)}</g>`,
  );

/**
 * Cells are 56 wide and 60 apart; the middle row is shifted by half a step, 30, so that it fits
 * between the others.
 */
export const honeycomb: Drawing = () =>
  scatter(
    [
      [70, 64],
      [130, 64],
      [40, 116],
      [100, 116],
      [160, 116],
      [70, 168],
      [130, 168],
    ],
    (x, y) => solid(`M${x} ${y - 32}l28 16v32l-28 16-28-16v-32z`, '#f5a81c', 'top'),
  );

export const paw: Drawing = () =>
  flat('M100 100c30 0 52 30 44 54-6 18-28 14-44 14s-38 4-44-14c-8-24 14-54 44-54z', '#6b4a34') +
  scatter(
    [
      [42, 92],
      [78, 58],
      [122, 58],
      [158, 92],
    ],
    (x, y) => flat(ellipse(x, y, 18, 24), '#6b4a34'),
  );

/**
 * Each stroke crosses the field through the centre, so three turns give six arms; 180 degrees
 * would repeat the first.
 */
export const snowflake: Drawing = () =>
  [0, 60, 120]
    .map(
      (turn) =>
        `<g transform="rotate(${turn} 100 100)">${line('M100 16v168M100 44l-18-16M100 44l18-16M100 156l-18 16M100 156l18 16', '#3d9bd8', 11)}</g>`,
    )
    .join('');

export const tooth: Drawing = () =>
  solid(
    'M100 46c-26-22-66-12-66 30 0 32 14 40 20 76 4 28 24 30 28 4 4-24 8-34 18-34s14 10 18 34c4 26 24 24 28-4 6-36 20-44 20-76 0-42-40-52-66-30z',
    '#fff',
  );

/**
 * The curl starts at y 42, the top of the head: 108 - 66.
 */
export const baby: Drawing = () =>
  solid(ellipse(100, 108, 66), '#fbd3b4') +
  flat(ellipse(78, 104, 6, 8), '#3a2a22') +
  flat(ellipse(122, 104, 6, 8), '#3a2a22') +
  line('M84 130q16 14 32 0', '#b5583c', 6) +
  line('M100 42c-14-14 14-26 16-8', '#a8702e', 7);

/**
 * Radii of 82 and 70 leave a crust of 12.
 */
export const pizza: Drawing = () =>
  solid(ellipse(100, 104, 82), '#d99a4b') +
  flat(ellipse(100, 104, 70), '#f7c653') +
  scatter(
    [
      [72, 76],
      [124, 74],
      [140, 118],
      [98, 142],
      [62, 126],
      [100, 104],
    ],
    (x, y) => solid(ellipse(x, y, 14), '#cf3b2c'),
  ) +
  scatter(
    [
      [98, 66],
      [84, 108],
      [122, 100],
      [120, 142],
    ],
    (x, y) => flat(ellipse(x, y, 7, 4), '#4b8f32'),
  );

/**
 * Each t in the seam bends against the curve before it, which makes the waves; the steps add up to
 * 80, from x - 40 to x + 40.
 */
export const dumplings: Drawing = () =>
  scatter(
    [
      [64, 82],
      [132, 96],
      [88, 138],
    ],
    (x, y) =>
      solid(`M${x - 44} ${y + 14}c0-44 88-44 88 0-18 18-70 18-88 0z`, '#f4e3bf') +
      line(`M${x - 40} ${y + 16}q8 8 14 2t14 4 14-2 14 2 14-4 10-2`, '#b99a5a', 4, 0.7),
  );
