import { chromium, devices, type Page } from '@playwright/test';
import { preview } from 'vite';
import { signInAs } from '../test/signInAs.ts';
import { backEndBesideTheApp } from './backEndBesideTheApp.ts';
import { findBrowser } from './findBrowser.ts';
import { step } from './step.ts';

/** The first picture of the README: four pages of the running app, side by side. */
const picture = 'docs/app.png';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** How each page is opened from the one before, and what it is about. */
const pages: { open(page: Page): Promise<unknown>; shows: string }[] = [
  { open: (page) => page.goto('/', { waitUntil: 'networkidle' }), shows: '.card-code canvas' },
  {
    async open(page) {
      await button(page, 'See your offers').click();
      await button(page, 'Yes, it is').click();
      await page.locator('#HomePage .layout').evaluate((home) => home.scrollTo(0, 0));
    },
    shows: '.product-card img',
  },
  {
    open: (page) => page.getByRole('button', { name: 'Leaflet of the week' }).first().click(),
    shows: '.leaflet-pages img',
  },
  {
    async open(page) {
      await button(page, 'Back').click();
      await button(page, 'Receipts').click();
      await page.locator('.receipt-list button').first().click();
    },
    shows: '.receipt-sums',
  },
];

/** Whether all pictures on the display have come, and no placeholder is left there. */
const isWhole = () =>
  [...document.querySelectorAll('img, .skeleton')]
    .filter((element) => {
      const { top, right, bottom, left } = element.getBoundingClientRect();
      return right > 0 && left < innerWidth && bottom > 0 && top < innerHeight;
    })
    .every((element) => element instanceof HTMLImageElement && element.complete);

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
for (const { open, shows } of pages) {
  await open(page);
  await page.locator(shows).first().waitFor();
  await page.waitForFunction(isWhole);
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
