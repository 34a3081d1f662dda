/*
 * Times the drawing of card codes and leaves the milliseconds in a global `results`. The very
 * first drawing is measured apart from the later ones, so it has to stay first.
 */
import { drawPdf417 } from '../src/components/cardCode/drawPdf417.ts';

const place = document.getElementById('code') ?? document.body;
const payment = `1,2790012345678,20270115T101530,${'aB3dE5fG7hJ9kL1mN2pQ4rS6tU8vW0xYz'.repeat(6)}`.slice(
  0,
  200,
);

function draw(text: string): number {
  const start = performance.now();
  drawPdf417(place, text);
  return performance.now() - start;
}

/**
 * The median of 21 drawings: once sorted, ten times lie on either side of index 10. The text
 * differs with each drawing.
 */
const usually = (text: (at: number) => string): number => {
  const times = Array.from({ length: 21 }, (_, at) => draw(text(at)));
  return times.sort((one, other) => one - other)[10] ?? 0;
};

const results = {
  'card code drawn the first time': draw('2790012345678'),
  'card code drawn later': usually((at) => String(2790012345678 + at)),
  'card code with a payment of 200 characters': usually((at) => payment.replace('T10', `T${10 + at}`)),
};
Object.assign(globalThis, { results });
