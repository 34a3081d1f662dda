import { readFileSync } from 'node:fs';

const card = readFileSync(new URL('../../src/theme/pictures/card.svg', import.meta.url), 'utf8');
const size = { w: 320, h: 202 };

const still = (k: number | number[]) => ({ a: 0, k });
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
const frames = 60;

/** The card gently swings. It has no code, which no till could read here. In the format of animation programs. */
const animation = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: 500,
  h: 400,
  assets: [{ id: 'card', ...size, u: '', p: `data:image/svg+xml,${encodeURIComponent(card)}`, e: 1 }],
  layers: [
    {
      ty: 2,
      refId: 'card',
      ip: 0,
      op: frames,
      st: 0,
      ks: {
        o: still(100),
        s: still([115, 115]),
        a: still([size.w / 2, size.h / 2]),
        p: still([250, 200]),
        r: {
          a: 1,
          k: [
            { t: 0, s: [-8], ...ease },
            { t: frames / 2, s: [8], ...ease },
            { t: frames, s: [-8] },
          ],
        },
      },
    },
  ],
};

export const cardAnimation = `data:application/json,${encodeURIComponent(JSON.stringify(animation))}`;
