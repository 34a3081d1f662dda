import { expect, type Page } from '@playwright/test';
import type { Synchronisation } from './pages/sync.ts';
import { testOf } from './servePage.ts';

declare const synchronisation: Synchronisation;

const test = testOf('e2e/pages/sync.html');

async function open(page: Page, address: string): Promise<void> {
  await page.goto(address);
  await page.waitForFunction(() => 'synchronisation' in globalThis);
}

const phoneNumber = '48500000001';

test('the stores are there before a sign-in', async ({ page, address }) => {
  await open(page, address);
  const counts = await page.evaluate(() => synchronisation.rowCounts());
  expect(counts).toMatchObject({ OSUSR_gum_LocalMapsStore21: 300, OSUSR_gum_LocalQorm: 0 });
});

test('synchronised data is there without a connection, and the leaflets with all pages', async ({
  page,
  context,
  address,
}) => {
  await open(page, address);
  await page.evaluate((number) => synchronisation.signIn(number), phoneNumber);
  await page.evaluate(() => synchronisation.synchronise());
  const counts = await page.evaluate(() => synchronisation.rowCounts());
  await expect
    .poll(() => page.evaluate(() => synchronisation.leaflets()), { timeout: 20_000 })
    .toEqual({ ready: 4, pages: 72 });

  await open(page, address);
  await context.setOffline(true);
  await page.evaluate(() => synchronisation.synchronise());
  expect(await page.evaluate(() => synchronisation.rowCounts())).toEqual(counts);
  expect(await page.evaluate(() => synchronisation.leaflets())).toEqual({ ready: 4, pages: 72 });
});

test('a synchronisation that was cut off at any moment goes on at the next start', async ({
  context,
  address,
}) => {
  const first = await context.newPage();
  await open(first, address);
  await first.evaluate((number) => synchronisation.signIn(number), phoneNumber);
  await first.close();
  for (const milliseconds of [30, 100, 200, 300, 450]) {
    const page = await context.newPage();
    await open(page, address);
    void page.evaluate(() => synchronisation.synchronise()).catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    await page.close({ runBeforeUnload: false });
  }
  const last = await context.newPage();
  await open(last, address);
  await last.evaluate(() => synchronisation.synchronise());
  const counts = await last.evaluate(() => synchronisation.rowCounts());
  expect(counts).toMatchObject({
    OSUSR_gum_LocalQorm: 60,
    OSUSR_36c_LocalLeaflet: 4,
    OSUSR_36c_LocalLeafletGallery: 72,
    OSUSR_gum_LocalMapsStore21: 300,
    OSUSR_gum_LocalCarouselHeader: 6,
    OSUSR_36c_LocalNotification: 50,
  });
});
