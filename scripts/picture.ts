import { chromium, devices, type Page } from '@playwright/test';
import { preview } from 'vite';
import { signInAs } from '../test/signInAs.ts';
import { backEndBesideTheApp } from './backEndBesideTheApp.ts';
import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

/** The first picture of the README: four pages of the running app, side by side. */
const picture = 'docs/app.png';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Each begins where the one before has ended. */
const pages: ((page: Page) => Promise<unknown>)[] = [
  (page) => page.goto('/'),
  async (page) => {
    await button(page, 'See your offers').click();
    await button(page, 'Yes, it is').click();
    await page.locator('#HomePage .layout').evaluate((home) => home.scrollTo(0, 0));
  },
  (page) => page.getByRole('button', { name: 'Leaflet of the week' }).first().click(),
  async (page) => {
    await page.goto('/Zivrana/Home2?ShowSectionNumber=4');
    await page.locator('.receipt-list button').first().click();
  },
];

step('vite', 'build', '--logLevel', 'warn');
const server = await preview({ plugins: [backEndBesideTheApp], preview: { port: 0 }, logLevel: 'error' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const phone = await browser.newContext({
  ...devices['Pixel 7'],
  deviceScaleFactor: 1,
  reducedMotion: 'reduce',
  baseURL: server.resolvedUrls?.local[0] ?? '',
});
const page = await phone.newPage();
await signInAs(page, 'Emily');

const shots: string[] = [];
for (const open of pages) {
  await open(page);
  // Until the pictures have come, too.
  await page.waitForTimeout(3000);
  shots.push((await page.screenshot()).toString('base64'));
}

const wall = await browser.newPage({ viewport: { width: 2000, height: 1000 } });
const images = shots.map((shot) => `<img src="data:image/png;base64,${shot}" alt="">`);
await wall.setContent(`
  <style>
    main { display: inline-flex; gap: 32px; padding: 32px; background: #f2f2f2 }
    img { border-radius: 24px; box-shadow: 0 4px 24px #0003 }
  </style>
  <main>${images.join('')}</main>`);
await wall.locator('main').screenshot({ path: picture });
await browser.close();
await server.close();
console.log(`${picture} is new.`);
