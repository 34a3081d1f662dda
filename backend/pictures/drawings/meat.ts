/*
 * Draws meat and fish in layers, with flesh over what lies behind it and pale strokes for marbling
 * and shine on top. Only tray() uses the maker, and textLength fits that name to 56 units, however
 * long it is, so it stays on its label. Minced meat gets 36 strokes in 9 columns and 4 rows, those
 * with an odd number 9 lower: number 10 falls at x 38 + 15.4 = 53.4 and y 74 + 23 = 97.
 */
import { box, type Drawing, ellipse, flat, line, place, scatter, solid } from './drawing.ts';

/**
 * The red shape is painted inside the pale one, and the ring left over is the fat. The bone goes
 * on last, over the end of the marbling.
 */
export const steak: Drawing = () =>
  solid(
    'M34 62c30-34 100-32 128 4 24 32 14 84-22 102-26 12-42-14-66-10-30 4-56-4-60-40-2-24 6-42 20-56z',
    '#f6dfd0',
  ) +
  solid(
    'M46 72c26-26 84-26 108 4 20 28 10 66-18 80-20 8-36-12-60-10-26 2-46-6-50-32-2-18 8-32 20-42z',
    '#cf3a3f',
  ) +
  line('M62 96c20-10 42-8 58 4M76 126c18-6 34-2 46 10M120 78c14 8 22 20 24 34', '#f4b6ac', 5, 0.8) +
  solid(ellipse(60, 84, 13), '#fbeee2') +
  flat(ellipse(60, 84, 5), '#d99c8c');

/** A cut on a tray under film: minced meat, fillets or cubes by colour. */
export const tray =
  (meat = '#d9574f', kind: 'minced' | 'fillet' = 'fillet'): Drawing =>
  (maker) =>
    solid(box(10, 50, 180, 128, 18), '#2f3337', 'top') +
    solid(box(20, 58, 160, 106, 12), '#454a50', 'top') +
    (kind === 'minced'
      ? solid(box(28, 64, 144, 94, 16), meat, 'top') +
        scatter(
          Array.from(
            { length: 36 },
            (_, at) => [38 + (at % 9) * 15.4, 74 + Math.floor(at / 9) * 23 + (at % 2) * 9] as const,
          ),
          (x, y) => line(`M${x} ${y}q6-7 12 0t8 2`, '#fff', 5, 0.28),
        )
      : solid('M32 116c-4-28 18-50 50-48 26 0 34 14 34 40 0 30-20 46-44 46-22 0-36-14-40-38z', meat) +
        solid('M92 118c-4-28 18-52 44-50 24 0 34 18 32 42 0 28-18 46-42 44-20-2-32-14-34-36z', meat) +
        line('M54 84c12 12 16 32 12 54M112 84c12 12 18 30 14 52', '#fff', 4, 0.32)) +
    flat('M20 70L62 58h26L20 84z', '#fff', 0.22) +
    flat(box(112, 130, 70, 40, 5), '#fff') +
    flat(box(112, 130, 70, 12, 5), '#c8102e') +
    `<text x="147" y="160" font-size="11" text-anchor="middle" fill="#333" font-weight="700" textLength="56" lengthAdjust="spacingAndGlyphs">${maker}</text>`;

/**
 * The bone goes first, since the meat has to cover its inner end between 96 108 and 110 122.
 */
export const chickenLeg: Drawing = () =>
  solid(
    'M44 168c-10-8-4-16 4-18-4-10 6-16 14-10l34-32 14 14-36 32c6 8-2 18-12 14-2 8-10 10-18 0z',
    '#f6ecd9',
  ) +
  solid(
    'M178 62c-12-32-56-36-82-8-18 20-16 36-22 54-4 14 10 28 26 24 20-4 34-2 52-18 22-20 34-32 26-52z',
    '#d88b3c',
  ) +
  line('M108 58c-10 12-14 24-14 36M130 50c8-2 16 0 22 4', '#fff', 6, 0.4);

export const sausages: Drawing = () => {
  const one =
    solid(
      'M18 74c-4-14 14-22 22-10 22 36 80 42 118 14 12-8 26 8 16 20-42 42-134 36-156-24z',
      '#b8482f',
      'top',
    ) + line('M46 82c30 26 76 30 110 8', '#fff', 5, 0.35);
  // Size 200 is a scale of 1, so the copies differ just in height, 40 apart, and each lies over
  // the one above it.
  return place(one, 0, -6, 200) + place(one, 0, 34, 200) + place(one, 0, 74, 200);
};

/** Slices of ham, salami or bacon. */
export const slices =
  (meat = '#ee9a9c', rim = '#b55a3a'): Drawing =>
  () =>
    scatter(
      [
        [66, 76],
        [132, 84],
        [100, 128],
      ],
      (x, y) =>
        solid(ellipse(x, y, 55, 47), rim) +
        solid(ellipse(x, y, 49, 41), meat) +
        scatter(
          [
            [x - 20, y - 10],
            [x + 12, y - 18],
            [x + 24, y + 8],
            [x - 8, y + 16],
          ],
          (a, b) => flat(ellipse(a, b, 5, 3), '#fff', 0.45),
        ),
    );

/**
 * The pale shape underneath reaches lower than the flesh, at x 86 down to y 166 against 150, and
 * so shows as an edge below it.
 */
export const salmon: Drawing = () =>
  solid('M14 120c14-46 66-66 118-58 32 4 54 18 54 32 0 34-42 68-100 72-42 4-80-12-72-46z', '#f4f0ea') +
  solid('M18 108c16-40 66-58 114-50 30 4 50 18 50 28 0 30-40 60-96 64-38 2-74-10-68-42z', '#f5845c') +
  line(
    'M52 82c14 10 20 30 18 56M84 66c16 14 22 40 18 70M118 62c16 14 22 36 18 60M150 68c10 10 14 22 12 36',
    '#fff',
    5,
    0.5,
  ) +
  solid('M110 158c14-16 42-16 56-2-18 14-40 14-56 2z', '#6da334', 'top');

export const fish =
  (colour = '#8fa7b8'): Drawing =>
  () =>
    solid('M150 108l40-34c-8 26-8 46 0 72z', colour, 'top') +
    solid('M8 112c26-44 102-56 152-6 4 4 4 10 0 14C112 166 34 158 8 112z', colour, 'top') +
    flat('M14 118c40 24 96 26 142 4-46 38-116 36-142-4z', '#fff', 0.5) +
    line('M54 84c12 16 12 40 0 56', '#000', 3, 0.25) +
    solid('M76 72c14-16 40-18 58-2-20-2-38 0-58 2z', colour, 'top') +
    flat(ellipse(34, 104, 7), '#fff') +
    flat(ellipse(34, 104, 3.6), '#26323a');
