import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { test } from './gallery.ts';

const wasmBinary = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm')
  .buffer as ArrayBuffer;
prepareZXingModule({ overrides: { wasmBinary } });

const number = /^2790012345678$/;
const payment = /^1,2790012345678,20270115T101530,[a-zA-Z0-9]{168}$/;

const scan = async (picture: Buffer) => (await readBarcodes(picture, { formats: ['PDF417'] }))[0]?.text;

/**
 * The width of a code's finest bar in the page's pixels, which is an eighth of its first bar. And how many of the
 * display's pixels are neither black nor white: these are blurred edges, which slow a scanner down.
 */
const look = (page: Page, picture: Buffer) =>
  page.evaluate(async (png) => {
    const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
    const pen = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d');
    pen?.drawImage(bitmap, 0, 0);
    const data = pen?.getImageData(0, 0, bitmap.width, bitmap.height).data ?? new Uint8ClampedArray();
    // The red part of each pixel, along the middle of the picture.
    const line = data.slice(4 * bitmap.width * Math.floor(bitmap.height / 2)).filter((_, at) => at % 4 === 0);
    const start = line.indexOf(0);
    return {
      bar: (line.indexOf(255, start) - start) / 8 / devicePixelRatio,
      greyPixels: data.filter((value) => value !== 0 && value !== 255).length,
    };
  }, picture.toString('base64'));

const displays = [
  { width: 412, height: 915 },
  { width: 390, height: 844 },
  { width: 360, height: 640 },
  { width: 320, height: 568 },
  { width: 640, height: 360 },
];

/** The display's pixels for one of the page, and the least width of the finest bar in a code with a payment. */
const densities = [
  [1, 1],
  [2, 1.5],
  [2.6, 1.5],
  [3, 1.3],
] as const;

for (const [deviceScaleFactor, paying] of densities)
  test.describe(`a display with ${deviceScaleFactor} pixels for one`, () => {
    test.use({ deviceScaleFactor });

    test('shows codes that a scanner reads, with broad bars', async ({ page, show }) => {
      for (const display of displays) {
        await page.setViewportSize(display);
        await show('Card codes');
        const codes = page.getByRole('img', { name: 'Kod do zeskanowania' });
        await expect(codes.locator('canvas')).toHaveCount(2);
        for (const [at, text, leastBar] of [
          [0, number, 2.6],
          [1, payment, paying],
        ] as const) {
          const picture = await codes.nth(at).screenshot();
          expect(await scan(picture)).toMatch(text);
          const { bar, greyPixels } = await look(page, picture);
          expect(bar).toBeGreaterThanOrEqual(leastBar);
          expect(greyPixels).toBe(0);
        }
      }
    });
  });
