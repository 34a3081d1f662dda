const still = (k: number | number[]) => ({ a: 0, k });
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
const frames = 60;

type Rectangle = readonly [size: [number, number], middle: [number, number]];

const rectangles = (colour: number[], corner: number, all: readonly Rectangle[]) => ({
  ty: 'gr',
  it: [
    ...all.map(([size, middle]) => ({ ty: 'rc', s: still(size), p: still(middle), r: still(corner) })),
    { ty: 'fl', c: still(colour), o: still(100) },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

const code = [
  '##### # #  ### ## # #  #### #  ## # ##  #### # ##',
  '##### # #  # ## ##  ### # ##  # ### # # #### # ##',
  '##### # #  ## #  # ### ## # ##  # ## #  #### # ##',
  '##### # #  # ### ## #  # ##  ## # #  ## #### # ##',
  '##### # #  ## # ##  ## ### # #  ## ## # #### # ##',
];
const bar = { width: 5, height: 14 };
const bars = code.flatMap((row, y) =>
  [...row.matchAll(/#+/g)].map(({ 0: { length }, index }): Rectangle => {
    const x = (index + (length - row.length) / 2) * bar.width;
    return [
      [length * bar.width, bar.height],
      [x, (y - 1) * bar.height + 18],
    ];
  }),
);

const red = [0.89, 0.02, 0.07, 1];
const yellow = [1, 0.93, 0, 1];
const white = [1, 1, 1, 1];

/** An animation of the loyalty card, in the format of animation programs. The first layer lies on top. */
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
        rectangles([0, 0, 0, 1], 0, bars),
        rectangles(white, 8, [
          [
            [288, 104],
            [0, 32],
          ],
        ]),
        rectangles(white, 4, [
          [
            [22, 8],
            [-123, -65],
          ],
        ]),
        rectangles(yellow, 4, [
          [
            [22, 8],
            [-127, -54],
          ],
        ]),
        rectangles(red, 20, [
          [
            [40, 40],
            [-125, -60],
          ],
        ]),
        rectangles(yellow, 12, [
          [
            [320, 130],
            [0, -35],
          ],
        ]),
        rectangles(red, 12, [
          [
            [320, 100],
            [0, 50],
          ],
        ]),
      ],
    },
  ],
};

export const cardAnimation = `data:application/json,${encodeURIComponent(JSON.stringify(animation))}`;
