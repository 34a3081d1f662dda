/*
 * Draws cheese, eggs and butter from lit faces, with details painted over them. Some looks hang on
 * the coordinates: a hole in the cheese has radius 11 where x divides by 4, as at 52, and 7
 * elsewhere, as at 134, so moving one may resize it.
 */
import { box, type Drawing, ellipse, flat, line, scatter, solid } from './drawing.ts';

/** A wedge with holes, or without them. */
export const cheese =
  (colour = '#f9c838', hasHoles = true): Drawing =>
  () =>
    solid('M16 104L140 54c26 4 44 22 46 46z', colour, 'top') +
    solid('M16 104h170v62c0 6-4 10-10 10H24c-6 0-8-4-8-8z', colour, 'side') +
    line('M18 104h166', '#fff', 4, 0.45) +
    (hasHoles
      ? scatter(
          [
            [52, 130],
            [92, 150],
            [134, 126],
            [164, 152],
            [110, 122],
          ],
          (x, y) => flat(ellipse(x, y, x % 4 ? 7 : 11), '#b9800f', 0.55),
        )
      : '');

/**
 * An odd x makes a darker egg, here the two in the middle. The carton comes after the eggs and
 * hides their lower parts.
 */
export const eggs: Drawing = () =>
  scatter(
    [
      [38, 88],
      [79, 88],
      [121, 88],
      [162, 88],
    ],
    (x, y) => solid(ellipse(x, y, 18, 24), x % 2 ? '#e7b98d' : '#f0caa2'),
  ) +
  solid(
    'M10 98c10-8 18-8 28 0 10 8 22 8 31 0 10-8 22-8 31 0 10 8 22 8 31 0 10-8 22-8 31 0 10 8 18 8 28 0v66c0 10-6 14-14 14H24c-8 0-14-4-14-14z',
    '#9aa3a0',
    'side',
  ) +
  flat(box(58, 126, 84, 34, 5), '#fff', 0.92) +
  solid(ellipse(80, 143, 8, 10), '#f0caa2') +
  line('M96 138h34M96 148h24', '#6d7674', 4);

/**
 * The three faces meet at 156 92. The wrapper is laid over the front and the side, and the base
 * goes on last, across the foot at y 162.
 */
export const butter: Drawing = () =>
  solid('M26 92l26-26h126l-22 26z', '#ffe9a3', 'top') +
  solid('M156 92l22-26v62l-22 34z', '#e3b647', 'side') +
  solid(box(26, 92, 130, 70, 3), '#f9d976', 'side') +
  flat('M26 110c22 8 44-6 66 2 24 8 44-4 64 0v50H26z', '#f6f6f2') +
  flat('M156 112l22-28v44l-22 34z', '#d9dad6') +
  line('M44 130h60M44 144h40', '#2f6fb3', 6) +
  flat('M14 162h172l-8 14H22z', '#c7d4dc');
