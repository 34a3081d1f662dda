/*
 * Draws things for the house as layers of SVG from back to front: handles, stems, glows and heaps
 * come first, so that the body painted after them hides their ends. Where the parts of a stack
 * differ in colour, a test on the y of the place chooses it, so a moved place may need its test
 * changed too.
 */
import { box, type Drawing, ellipse, flat, line, scatter, solid } from './drawing.ts';

/**
 * The inner ellipse is ten smaller all round but sits 4 higher, so the rim is 6 thick at the back
 * and 14 in front, as if seen from above.
 */
export const pan: Drawing = () =>
  line('M150 96l40-42', '#3a3d42', 16) +
  line('M152 92l34-36', '#fff', 3, 0.3) +
  solid(ellipse(86, 120, 78, 58), '#4a4e55') +
  flat(ellipse(86, 116, 68, 48), '#2c2f34') +
  solid('M52 112c4-20 30-26 46-14 18-8 34 8 28 24-4 16-26 14-38 18-20 4-40-10-36-28z', '#fffdf6') +
  solid(ellipse(86, 118, 14, 12), '#f9b52b');

/**
 * The handle's ends at x 140 vanish under the body, which reaches 146.
 */
export const mug =
  (colour = '#2f7fb8'): Drawing =>
  () =>
    line('M140 78c36-8 44 46 0 56', colour, 15) +
    solid('M34 56h112v96c0 18-12 28-30 28H64c-18 0-30-10-30-28z', colour, 'side') +
    solid(ellipse(90, 56, 56, 12), '#f2f2ee', 'top') +
    flat(ellipse(90, 58, 47, 8), '#5c3a21') +
    line('M74 34c-6-8 6-12 0-22M104 34c-6-8 6-12 0-22', '#9aa4ab', 5, 0.5);

/** A bowl on three plates. */
export const dishes: Drawing = () =>
  scatter(
    [
      [100, 166],
      [100, 150],
      [100, 134],
    ],
    (x, y) =>
      solid(`M${x - 88} ${y}c10 12 32 16 88 16s78-4 88-16z`, y === 150 ? '#f2c230' : '#fbf6ec', 'side') +
      solid(ellipse(x, y, 88, 9), y === 150 ? '#ffd75e' : '#fffdf8', 'top'),
  ) +
  solid('M40 68c2 38 22 62 60 62s58-24 60-62z', '#e0783c', 'side') +
  line('M46 92q54 18 108 0', '#fff', 5, 0.8) +
  solid(ellipse(100, 68, 60, 12), '#f3a06c', 'top') +
  flat(ellipse(100, 70, 50, 8), '#b9562a');

/**
 * Each towel is 36 high and the places are 38 apart, which leaves a gap of 2. The one at y 108
 * stays cream whatever the colour.
 */
export const towels =
  (colour = '#4fa3a5'): Drawing =>
  () =>
    scatter(
      [
        [100, 146],
        [100, 108],
        [100, 70],
      ],
      (x, y) =>
        solid(
          `M${x - 80} ${y}c0-14 6-18 16-18h128c10 0 16 6 16 18s-6 18-16 18H${x - 64}c-10 0-16-6-16-18z`,
          y === 108 ? '#f4efe6' : colour,
          'top',
        ) + line(`M${x - 66} ${y}h132`, '#000', 3, 0.12),
    );

/**
 * Five petals turn round each flower's place in steps of 72 degrees, their inner ends under the
 * yellow disc. The pot comes last and covers the foot of the stems at y 122.
 */
export const plant =
  (flower = '#e86a92'): Drawing =>
  () =>
    line('M100 122c-2-24-8-44-22-60M100 122c2-26 10-46 26-60M100 122V48', '#4f8f3a', 6) +
    solid(
      'M98 108c-30 4-48-8-54-28 26-4 46 6 54 28zM102 108c30 4 48-8 54-28-26-4-46 6-54 28z',
      '#5fa544',
      'top',
    ) +
    scatter(
      [
        [74, 54],
        [128, 54],
        [100, 34],
      ],
      (x, y) =>
        [0, 72, 144, 216, 288]
          .map(
            (turn) =>
              `<g transform="rotate(${turn} ${x} ${y})">${solid(ellipse(x, y - 13, 9, 12), flower)}</g>`,
          )
          .join('') + flat(ellipse(x, y, 7), '#ffd447'),
    ) +
    solid('M56 122h88l-10 52c-2 6-4 8-10 8H76c-6 0-8-2-10-8z', '#c8683c', 'side') +
    solid(box(50, 114, 100, 18, 4), '#d9784a', 'side');

/**
 * The glass ends at y 148, where the cap begins; its side of 20 and its curve of 14 bring it to
 * the ground at 182.
 */
export const bulb: Drawing = () =>
  flat(ellipse(100, 84, 78), '#ffe27a', 0.3) +
  solid(
    'M100 24c-34 0-58 24-58 56 0 24 14 36 22 50 4 8 6 14 6 18h60c0-4 2-10 6-18 8-14 22-26 22-50 0-32-24-56-58-56z',
    '#fff3b8',
  ) +
  line('M84 142c-2-24-10-40-12-54 10 8 18 8 28-2 10 10 18 10 28 2-2 14-10 30-12 54', '#e8a31c', 4) +
  solid('M72 148h56v20c0 8-12 14-28 14s-28-6-28-14z', '#aeb5ba', 'side') +
  line('M74 158h52M76 168h48', '#6d757b', 3);

/**
 * The wick runs down to y 82, but the wax, whose ellipse starts at 84 - 12 = 72, is painted later
 * and hides its foot.
 */
export const candle: Drawing = () =>
  flat(ellipse(100, 52, 34), '#ffd76a', 0.35) +
  solid('M100 22c16 18 18 30 10 40-4 6-16 6-20 0-8-10-6-22 10-40z', '#ff9f2e') +
  line('M100 62v20', '#463a30', 4) +
  solid('M42 84h116v80c0 12-8 18-20 18H62c-12 0-20-6-20-18z', '#b9c7a5', 'side') +
  solid(ellipse(100, 84, 58, 12), '#fffbe9', 'top') +
  flat(box(62, 112, 76, 40, 6), '#fff', 0.9) +
  line('M76 126h48M84 138h32', '#7b8a66', 4);

/**
 * The pieces of the heap are drawn whole; the bowl, with its rim at y 98, then hides what lies
 * below.
 */
export const bowl: Drawing = () =>
  scatter(
    [
      [56, 92],
      [78, 82],
      [102, 78],
      [126, 82],
      [146, 92],
      [68, 96],
      [92, 92],
      [114, 92],
      [134, 98],
    ],
    (x, y) => solid(ellipse(x, y, 14, 11), '#a8672f'),
  ) +
  solid('M24 98h152l18 72c2 8-2 12-10 12H16c-8 0-12-4-10-12z', '#d94f3d', 'side') +
  flat(ellipse(100, 148, 15, 12), '#fff') +
  scatter(
    [
      [78, 134],
      [92, 126],
      [108, 126],
      [122, 134],
    ],
    (x, y) => flat(ellipse(x, y, 6, 7), '#fff'),
  );

/**
 * The upper block ends at 40 + 72 = 112, just where the lower ones begin, and bridges the gap
 * between them from x 86 to 114.
 */
export const blocks: Drawing = () =>
  solid(box(16, 112, 70, 70, 8), '#e84d3d', 'top') +
  solid(box(114, 112, 70, 70, 8), '#3c8fd1', 'top') +
  solid(box(64, 40, 72, 72, 8), '#f7b92b', 'top') +
  scatter(
    [
      [51, 148],
      [149, 148],
      [100, 76],
    ],
    (x, y) => flat(`M${x} ${y - 20}l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2z`, '#fff', 0.92),
  );

/**
 * The places are upper left corners, not middles. The upper sponge ends at 66 + 58 = 124, so it
 * overlaps the lower one by 8 and is painted over it.
 */
export const sponges: Drawing = () =>
  scatter(
    [
      [18, 116],
      [34, 66],
    ],
    (x, y) =>
      solid(box(x, y + 14, 142, 44, 8), y > 100 ? '#ffd23e' : '#ff8fa8', 'top') +
      solid(box(x, y, 142, 18, 7), '#3f9a58', 'top') +
      scatter(
        [
          [x + 20, y + 36],
          [x + 46, y + 44],
          [x + 74, y + 34],
          [x + 104, y + 42],
          [x + 126, y + 32],
        ],
        (a, b) => flat(ellipse(a, b, 4, 3), '#000', 0.14),
      ),
  );

/**
 * The metal top reaches 2 units into the body and is painted over it, so no gap shows.
 */
export const lighter: Drawing = () =>
  solid(box(64, 62, 72, 120, 10), '#7b5ab0', 'side') +
  solid(box(68, 34, 64, 30, 4), '#c3c8cc', 'side') +
  flat(ellipse(120, 34, 10), '#5c6368') +
  solid('M86 34c-10-12-2-20 2-30 10 10 14 20 6 30z', '#ff9f2e');
