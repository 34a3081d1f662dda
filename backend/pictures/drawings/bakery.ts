/*
 * Draws baked goods as strings of SVG paths. Later strings are painted over earlier ones, so each
 * drawing starts with the body and ends with what lies on it. Those with a colour to choose are
 * functions that return a Drawing and must be called even for the default: loaf() is a Drawing,
 * roll is one already. solid() fills a shape a second time with a gradient found by its id, so the
 * picture around it must hold the lights.
 */
import { type Drawing, ellipse, flat, line, place, scatter, solid } from './drawing.ts';

/** White, rye or wholemeal, by its crust. */
export const loaf =
  (crust = '#c98239'): Drawing =>
  () =>
    solid(
      'M22 138c-6-34 12-62 52-70 38-8 84 0 102 32 12 22 10 52-2 66-8 10-134 12-144 0-4-6-6-16-8-28z',
      crust,
    ) +
    scatter(
      [
        [60, 82],
        [92, 76],
        [124, 82],
      ],
      (x, y) =>
        flat(`M${x} ${y}c16 14 22 38 18 62-4 4-10 4-12 0 2-22-4-42-16-56 2-6 6-8 10-6z`, '#f7ddae', 0.85),
    ) +
    scatter(
      [
        [48, 120],
        [74, 140],
        [104, 152],
        [150, 120],
        [134, 150],
        [160, 140],
      ],
      (x, y) => flat(ellipse(x, y, 3, 2), '#fff', 0.35),
    );

/**
 * Five half-clear cuts fan out from one point, 100 116, and the white gleams go on after them.
 */
export const roll: Drawing = () =>
  solid('M100 62c-48 0-82 26-82 66 0 34 30 52 82 52s82-18 82-52c0-40-34-66-82-66z', '#d99a4b') +
  line(
    'M100 116c-6-20-18-36-40-46M100 116c16-14 36-20 60-16M100 116c20 8 34 22 42 44M100 116c-6 20-18 34-38 46M100 116c-22 0-44 6-66 18',
    '#9c5f1f',
    6,
    0.5,
  ) +
  line('M60 88c-14 6-22 16-26 26M128 84c18 4 28 12 34 24', '#fff', 5, 0.4);

/**
 * A string made once on loading, not a Drawing. It lies level around 100 100, the point that
 * place() turns about, so it keeps its middle when tilted.
 */
const stick =
  solid('M24 100c0-18 18-24 76-24s76 6 76 24-18 24-76 24-76-6-76-24z', '#cf8a3c', 'top') +
  scatter(
    [
      [46, 84],
      [74, 81],
      [102, 81],
      [130, 84],
    ],
    (x, y) => flat(`M${x} ${y}c12 4 20 16 22 32-8 2-14 0-16-4-2-10-6-18-12-22z`, '#f8e0b4', 0.9),
  );

/**
 * Size 196 scales by 0.98, so the middles land at 102 84 and 102 114; the second stick lies in
 * front, turned less steeply.
 */
export const baguettes: Drawing = () => place(stick, 4, -14, 196, -38) + place(stick, 4, 16, 196, -24);

/**
 * The lower edge arches up to y 122 between the tips, and the folds at x 38 and 68 mirror those at
 * 162 and 132.
 */
export const croissant: Drawing = () =>
  solid(
    'M14 150c-4-50 34-92 86-92s90 42 86 92c-2 12-18 14-24 4-10-20-32-32-62-32s-52 12-62 32c-6 10-22 8-24-4z',
    '#dd9a45',
  ) +
  line(
    'M38 92c12 8 20 22 22 40M68 66c10 14 14 34 14 56M132 66c-10 14-14 34-14 56M162 92c-12 8-20 22-22 40',
    '#a3621e',
    5,
    0.55,
  ) +
  line('M76 70c14-5 34-5 48 0', '#fff', 6, 0.45);

/** A doughnut by its icing. */
export const doughnut =
  (icing = '#f59ab8'): Drawing =>
  () =>
    solid(ellipse(100, 112, 80, 70), '#d2924a') +
    solid(
      'M100 44c46 0 76 28 76 60 0 20-12 24-20 18-8 12-20 8-26 0-8 12-22 12-30 2-8 10-22 10-30-2-8 10-20 10-26-2-10 6-20 0-20-16 0-32 30-60 76-60z',
      icing,
    ) +
    flat(ellipse(100, 98, 21, 14), '#8d5a25') +
    flat(ellipse(100, 102, 18, 10), '#fdfaf4') +
    scatter(
      [
        [58, 84],
        [76, 66],
        [112, 62],
        [140, 76],
        [152, 98],
        [126, 104],
        [66, 108],
      ],
      (x, y) => flat(ellipse(x, y, 5, 2.4), x % 4 ? '#fff' : '#ffd54a'),
    );

/** A layered piece of cake: its crumb and its cream. */
export const cake =
  (crumb = '#f2cf8d', cream = '#fff7ea'): Drawing =>
  () =>
    solid('M20 92L150 62l30 30v84H20z', crumb, 'side') +
    flat('M20 116h160v14H20zM20 146h160v12H20z', cream) +
    solid(
      'M20 92L150 58c20 6 30 18 30 34v8c-8 8-14 2-20 0-8 10-18 10-26 0-8 8-18 8-26 0-8 10-18 8-26 0-8 8-18 8-26 0-8 8-20 6-36 0z',
      cream,
      'top',
    ) +
    solid(ellipse(118, 54, 17), '#d92338') +
    line('M118 38c0-8 6-14 14-18', '#5c7d2a', 4);
