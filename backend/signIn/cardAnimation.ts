const still = (k: number | number[]) => ({ a: 0, k });
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
const frames = 60;

const rectangle = (size: number[], position: number[], colour: number[]) => ({
  ty: 'gr',
  it: [
    { ty: 'rc', s: still(size), p: still(position), r: still(12) },
    { ty: 'fl', c: still(colour), o: still(100) },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

/** A card that nods, as animation programs write it. */
const animation = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: 500,
  h: 400,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: frames,
      st: 0,
      ks: {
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
      shapes: [
        rectangle([240, 24], [0, -40], [1, 1, 1, 1]),
        rectangle([320, 200], [0, 0], [0.85, 0.1, 0.15, 1]),
      ],
    },
  ],
};

export const cardAnimation = `data:application/json,${encodeURIComponent(JSON.stringify(animation))}`;
