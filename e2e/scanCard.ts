import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

const wasmBinary = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm')
  .buffer as ArrayBuffer;
prepareZXingModule({ overrides: { wasmBinary } });

/** What a till's scanner reads in a picture; undefined when there is no code. */
export const scan = async (picture: Buffer): Promise<string | undefined> =>
  (await readBarcodes(picture, { formats: ['PDF417'] }))[0]?.text;

/** The same for the page as it looks now. */
export const scanDisplay = async (page: Page) => scan(await page.screenshot());
