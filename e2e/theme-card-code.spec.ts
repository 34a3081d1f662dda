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

/** How many pixels on the display are neither black nor white: blurred edges, which cost a scanner time. */
const greyPixels = (page: Page, picture: Buffer) =>
  page.evaluate(async (png) => {
    const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
    const pen = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d');
    pen?.drawImage(bitmap, 0, 0);
    const { data = [] } = pen?.getImageData(0, 0, bitmap.width, bitmap.height) ?? {};
    return data.filter((value) => value !== 0 && value !== 255).length;
  }, picture.toString('base64'));

for (const deviceScaleFactor of [1, 2, 2.6, 3])
  test.describe(`a display with ${deviceScaleFactor} pixels for one`, () => {
    test.use({ deviceScaleFactor });

    test('shows codes that a scanner reads', async ({ page, show }) => {
      await show('Card codes');
      const codes = page.getByRole('img', { name: 'Kod do zeskanowania' });
      await expect(codes.locator('canvas')).toHaveCount(4);
      const pictures = await Promise.all((await codes.all()).map((code) => code.screenshot()));
      const texts = await Promise.all(pictures.map(scan));
      // Each in its usual size and in the one for small phones.
      expect(texts).toEqual([number, payment, number, payment].map((text) => expect.stringMatching(text)));
      for (const picture of pictures) expect(await greyPixels(page, picture)).toBe(0);
    });
  });
