import { expect, type Page } from '@playwright/test';
import type { Store } from './pages/store.ts';
import { testOf } from './servePage.ts';

declare const store: Store;

const test = testOf('e2e/pages/store.html');

async function open(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await page.waitForFunction(() => 'store' in globalThis);
}

test('keeps large texts and pictures whole across a restart', async ({ page, address }) => {
  await open(page, address);
  await page.evaluate(async () => {
    const ImageData = new Uint8Array(5_000_000).map((_, at) => at % 251);
    await store.LocalStaticContent.create({ Description: 'ż'.repeat(1_000_000), ImageData });
  });
  await page.reload();
  const kept = await page.evaluate(async () => {
    const [row] = await store.LocalStaticContent.rows();
    return {
      length: row?.Description.length,
      isWhole: row?.ImageData.every((byte, at) => byte === at % 251),
    };
  });
  expect(kept).toEqual({ length: 1_000_000, isWhole: true });
});

test('a list whose writing was cut off is there completely or not at all', async ({ context, address }) => {
  for (const milliseconds of [5, 20, 60, 150]) {
    const page = await context.newPage();
    await open(page, address);
    await page.evaluate(() => store.LocalQorm.replaceAll([{ Name: 'old' }]));
    void page
      .evaluate(() => store.LocalQorm.replaceAll(Array.from({ length: 5000 }, () => ({ Name: 'new' }))))
      .catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    await page.close({ runBeforeUnload: false });

    const next = await context.newPage();
    await open(next, address);
    const names = await next.evaluate(async () => (await store.LocalQorm.rows()).map(({ Name }) => Name));
    expect([1, 5000]).toContain(names.length);
    expect(new Set(names).size).toBe(1);
    await next.close();
  }
});

test('what is deleted after a long list was written stays deleted', async ({ page, address }) => {
  await open(page, address);
  const left = await page.evaluate(async () => {
    void store.LocalQorm.createOrUpdateAll(Array.from({ length: 5000 }, (_, at) => ({ Id: at + 1 })));
    await store.LocalQorm.deleteAll();
    return (await store.LocalQorm.rows()).length;
  });
  expect(left).toBe(0);
});
