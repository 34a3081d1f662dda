/*
 * Holds drawings without options: each constant is already a Drawing and ignores the maker's name
 * it is called with. As with the packs, parts are joined in painting order, so what lies in front
 * has to come last.
 */
import { box, type Drawing, ellipse, flat, line, scatter, solid } from './drawing.ts';

/**
 * The awning consists of five scallops, each 36 wide and 36 apart, so they join without gaps from
 * x = 10 to 190. The remainder by 8 makes them alternate: 28, 100 and 172 leave 4 and become
 * yellow, 64 and 136 leave 0 and become red. Other positions need another test.
 */
export const store: Drawing = () =>
  solid(box(16, 74, 168, 108, 4), '#fdf8ec', 'top') +
  solid('M10 44h180l6 36H4z', '#e30613', 'top') +
  scatter(
    [
      [28, 80],
      [64, 80],
      [100, 80],
      [136, 80],
      [172, 80],
    ],
    (x, y) => flat(`M${x - 18} ${y}h36a18 16 0 0 1-36 0z`, x % 8 ? '#ffed00' : '#e30613'),
  ) +
  solid(box(30, 108, 62, 46, 3), '#a9d6ea', 'top') +
  solid(box(112, 108, 50, 74, 3), '#7fb8d2', 'top') +
  line('M137 110v70', '#fff', 4) +
  line('M36 146l26-32M50 148l26-32', '#fff', 4, 0.5) +
  flat(box(66, 16, 68, 30, 6), '#e30613') +
  flat('M84 38l14-16h-14v-2h32l-14 16h14v2z', '#fff');

export const card: Drawing = () =>
  `<g transform="rotate(-10 100 110)">${
    solid(box(14, 56, 172, 110, 14), '#e30613', 'top') +
    flat('M14 120c60-34 112 22 172-14v46q0 14-14 14H28q-14 0-14-14z', '#ffed00') +
    flat(box(30, 74, 30, 22, 4), '#ffd98a') +
    line('M84 82h74M84 94h46', '#fff', 6, 0.9)
  }</g>`;

/**
 * The ribbon follows the box and the lid because it has to cross both.
 */
export const gift: Drawing = () =>
  solid(box(30, 88, 140, 94, 5), '#e30613', 'side') +
  solid(box(22, 66, 156, 30, 5), '#f5303b', 'side') +
  solid(box(88, 66, 24, 116), '#ffed00', 'side') +
  solid('M100 66c-40 6-58-10-48-28 12-18 42-4 48 28zM100 66c40 6 58-10 48-28-12-18-42-4-48 28z', '#ffe23a');

export const phone: Drawing = () =>
  solid(box(50, 12, 100, 172, 16), '#2b2f36', 'side') +
  flat(box(57, 24, 86, 146, 8), '#fff') +
  flat(box(57, 24, 86, 44, 8), '#e30613') +
  flat(ellipse(100, 46, 13), '#ffed00') +
  line('M70 84h60M70 98h44', '#c9ccd2', 6) +
  flat(box(68, 112, 64, 44, 6), '#ffed00') +
  line('M78 122v24M86 122v24M92 122v24M102 122v24M108 122v24M120 122v24', '#2b2f36', 4);

export const grill: Drawing = () =>
  line('M66 120l-26 62M134 120l26 62M100 124v54', '#4a4e55', 8) +
  solid('M22 78h156c0 34-30 54-78 54s-78-20-78-54z', '#d22f27', 'top') +
  solid(box(16, 70, 168, 12, 5), '#3a3d42', 'top') +
  solid('M40 66c6-16 40-16 46 0z', '#8a4a2a', 'top') +
  solid('M104 66c8-22 46-20 56 0z', '#c8683c', 'top') +
  line('M60 40c-6-8 6-12 0-22M100 44c-6-8 6-12 0-22M140 38c-6-8 6-12 0-22', '#9aa4ab', 5, 0.5);
