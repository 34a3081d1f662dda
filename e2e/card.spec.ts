/*
 * Checks the card by scanning the code that is drawn on the display and comparing it with the
 * customer's number in the back end's data. The code is either the bare number or, for a customer
 * who pays by phone, a text with a 1, the number, a time and the payment, parted by commas. The
 * journeys take away what the card might lean on: the connection, the app's script, the payment
 * service, the stored data. Those that need a phone's facilities add them before openHome, since
 * such scripts take effect from the next load.
 */
import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { journal } from '../backend/journal.ts';
import { switchCall } from '../backend/switches.ts';
import { cardCalls, virtCardCalls } from '../src/card/cardCalls.ts';
import { menuItem, openHome } from './openHome.ts';
import { scanDisplay } from './scanCard.ts';
import { test } from './test.ts';

const numberOf = (name: string) =>
  customers.value.find(({ firstName }) => firstName === name)?.cardNumber ?? '';
/**
 * Takes a plain text or a matcher such as stringMatching, which toEqual understands and toBe would
 * not.
 */
const expectCode = (page: Page, text: unknown) => expect.poll(() => scanDisplay(page)).toEqual(text);

test('a till reads the card, and its number stands below the code', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Karta').click();
  await expectCode(page, numberOf('Anna'));
  await expect(page.locator('#KXCard').getByText(/^2990 \d{4} \d{4} \d$/)).toBeVisible();
});

test('when the phone is turned, the code fills the card anew, and its number stays below its middle', async ({
  page,
}) => {
  await openHome(page);
  await menuItem(page, 'Karta').click();
  const card = page.locator('#KXCard');
  const boxes = async () => {
    const parts = [card.locator('canvas'), card.getByText(/^2990 \d{4} \d{4} \d$/)];
    const [code, number] = await Promise.all(parts.map((part) => part.boundingBox()));
    // Returned and not thrown, so that the poll goes on while the card is being drawn anew.
    if (!code || !number) return 'no card';
    // The distance between the two middles. A code at 24 that is 364 wide has its middle at 206,
    // and so has a number at 146 that is 120 wide, which gives 0.
    const middle = Math.abs(code.x + code.width / 2 - number.x - number.width / 2);
    const size = [Math.round(code.width), Math.round(code.height)];
    return { isCentred: middle < 1, isAbove: code.y + code.height <= number.y, size };
  };
  // Returns to the first size at the end, since a code that was made smaller has to grow again as
  // well.
  for (const [width, height, size] of [
    [412, 839, [364, 160]],
    [640, 360, [384, 75]],
    [412, 839, [364, 160]],
  ] as const) {
    await page.setViewportSize({ width, height });
    const expected = { isCentred: true, isAbove: true, size };
    await expect.poll(boxes).toEqual(expected);
    await expectCode(page, numberOf('Anna'));
  }
});

test('a lone item of the main menu has its whole side, and the other side stays when the card opens', async ({
  page,
}) => {
  await openHome(page);
  const place = (name: string) => menuItem(page, name).locator('svg').boundingBox();
  const places = () => Promise.all(['Paragony', 'Więcej'].map(place));
  const before = await places();
  const side = await page.locator('#HomePage .bottom-bar__left-links').boundingBox();
  const start = await place('Start');
  // Half of a 24 pixel icon is added to its left edge, and the sum may differ from the middle of
  // the side by less than half a pixel. In a side 160 wide, the icon has to start at 68. If both
  // boxes were missing, 12 would be compared with 0, and the test would still fail.
  expect((start?.x ?? 0) + 12).toBeCloseTo((side?.width ?? 0) / 2, 0);
  await menuItem(page, 'Karta').click();
  // This item comes with the open card, so the places below are measured after the menu has
  // changed.
  await expect(menuItem(page, 'Skaner')).toBeVisible();
  expect(await places()).toEqual(before);
});

test('the code is not cut off on the first page that a browser has enlarged', async ({ page }) => {
  await openHome(page);
  // Enlarging leaves a page fewer pixels to lay itself out in: at double size, a width of 412
  // becomes 206.
  await page.setViewportSize({ width: 206, height: 366 });
  await page.goto('/');
  await expect(page.locator('.welcome canvas')).toBeInViewport({ ratio: 1 });
  await expectCode(page, numberOf('Anna'));
});

test('after one visit the card needs no connection', async ({ page, context }) => {
  await openHome(page);
  await expect(page.locator('#KXCard canvas')).toBeAttached();
  // The pages can be opened offline only once a service worker is active, so the connection must
  // not be cut before.
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await context.setOffline(true);
  await page.goto('/');
  await expectCode(page, numberOf('Anna'));
  await page.goto('/Zivrana/VirtualizationCardOffline');
  await expectCode(page, numberOf('Anna'));
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page).toHaveURL(/Home2/);
});

test('the card is shown before the app has loaded, and at full brightness after a tap', async ({
  page,
  context,
}) => {
  const number = numberOf('Adam');
  await openHome(page, 'Adam');
  // The first page draws its card from what was kept on an earlier visit, so the test waits until
  // more than a stub is stored.
  await page.waitForFunction(() => (localStorage.getItem('customer/Welcome.Page') ?? '').length > 99);
  await page.evaluate(async () => {
    // A service worker could answer for the app's script itself, and the hold below would then not
    // delay it.
    for (const worker of await navigator.serviceWorker.getRegistrations()) await worker.unregister();
  });
  const { promise: isThere, resolve: letLoad } = Promise.withResolvers<void>();
  await context.route('**/assets/app-*.js', (route) => isThere.then(() => route.continue()));
  // By default goto waits for the load event, which the held script would keep back.
  await page.goto('/', { waitUntil: 'commit' });
  const card = page.getByRole('button', { name: 'Pokaż kartę przy kasie' });
  await expect(card).toBeVisible();
  await expectCode(page, number);
  await card.click();
  await expect(page.getByRole('heading', { name: 'Karta Zivmora' })).toBeVisible();
  await expectCode(page, number);
  letLoad();
  // The grouped number belongs to the app's own card, so it shows that the app has taken over from
  // the first page.
  await expect(page.locator('#KXCard').getByText(/^2990 \d{4} \d{4} \d$/)).toBeVisible();
});

test('the code of a customer who pays by phone also pays, without a connection too, and says when it does not', async ({
  page,
  context,
}) => {
  const number = numberOf('Adam');
  const reopen = async () => {
    await menuItem(page, 'Zamknij kartę').click();
    await menuItem(page, 'Karta').click();
  };
  await openHome(page, 'Adam');
  await menuItem(page, 'Karta').click();
  // For example "1,", the number, ",20250131T120000," and then 168 characters of payment.
  await expectCode(page, expect.stringMatching(`^1,${number},\\d{8}T\\d{6},[\\w-]{168}$`));
  await expect(page.getByText('Ten kod obsługuje też BLIK')).toBeVisible();
  // Kept for comparison: without a connection the card has to show this very code, with the same
  // time in it.
  const payment = await scanDisplay(page);
  await context.setOffline(true);
  await reopen();
  await expect(page.getByText('Ten kod obsługuje też BLIK')).toBeVisible();
  await expectCode(page, payment);

  // The payment service is down, but not the back end in front of it.
  const ServiceResponse = { HttpCode: '503', IsCircuitBreakerOpen: true };
  switchCall(cardCalls.GetBlinkPaymentDataBlock, { answer: { user: 1010, outputs: { ServiceResponse } } });
  await context.setOffline(false);
  await reopen();
  // Until the app has asked again, the code would be the old one anyway, and comparing it would
  // prove nothing.
  await expect.poll(() => journal(cardCalls.GetBlinkPaymentDataBlock).length).toBeGreaterThan(1);
  await expectCode(page, payment);
  await page.reload();
  await expect(page.getByText('Płatności BLIK bez kodu')).toBeVisible();
  // After the reload there is no earlier payment to fall back on, so nothing follows the last
  // comma. The card number can still be read.
  await expectCode(page, expect.stringMatching(`^1,${number},\\d{8}T\\d{6},$`));
});

test('the back end chooses which card block asks for the payment', async ({ page }) => {
  await page.addInitScript(() => {
    const FeatureToggleValuesList = [{ Key: 'VirtCard', Value: true }];
    // Stored before the app's own scripts run, so the choice is there when the card is first made.
    localStorage.setItem('VQM_Common_MCW.FeatureToggleJSON', JSON.stringify({ FeatureToggleValuesList }));
  });
  await openHome(page, 'Adam');
  await menuItem(page, 'Karta').click();
  await expectCode(page, expect.stringMatching(`^1,${numberOf('Adam')},`));
  expect(journal(virtCardCalls.GetTimeStamp)).toHaveLength(1);
  expect(journal(cardCalls.GetTimeStamp)).toEqual([]);
});

/** Gives the app a phone whose display can be made brighter. */
const addDisplay = (page: Page) =>
  page.addInitScript(() => {
    const display = { brightness: 0.4 };
    const Brightness = {
      get: async () => display.brightness,
      // Changes the object in place, because the test reads the same one through the page's global
      // scope.
      set: async (wanted: number) => void Object.assign(display, { brightness: wanted }),
    };
    Object.assign(globalThis, { simulatedPhone: { facilities: { Brightness } }, display });
  });
/**
 * Exists in the page and not in the test, so it can be used only inside a function that is
 * evaluated there.
 */
declare const display: { brightness: number };
const expectBrightness = (page: Page, brightness: number) =>
  expect.poll(() => page.evaluate(() => display.brightness)).toBe(brightness);

test('leaving the card restores the brightness, whichever way it is left', async ({ page }) => {
  await addDisplay(page);
  await openHome(page);
  // Each way but the last has to leave the main menu within reach, since the next round starts by
  // opening the card from it.
  const ways = {
    close: () => menuItem(page, 'Zamknij kartę').click(),
    'another section': () => menuItem(page, 'Więcej').click(),
    'back key': () => page.evaluate(() => document.dispatchEvent(new Event('backbutton'))),
    'another screen': () => page.getByRole('button', { name: /Powiadomienia/ }).click(),
  };
  for (const leave of Object.values(ways)) {
    await menuItem(page, 'Karta').click();
    // Full brightness has to be reached first. Otherwise 0.4 might be the value from before the
    // card was opened.
    await expectBrightness(page, 1);
    await leave();
    await expectBrightness(page, 0.4);
  }
});

test('the card survives when the phone clears the app’s storage', async ({ page }) => {
  // Lives in the test and not in the page, so clearing the page's storage does not touch it.
  const kept = new Map<string, string>();
  await page.exposeFunction('readText', (key: string) => kept.get(key) ?? null);
  await page.exposeFunction('writeText', (key: string, text: string) => void kept.set(key, text));
  await page.addInitScript(() => {
    // Picks up the exposed functions as soon as it runs, so they have to be exposed before this
    // script is added.
    const { readText: read, writeText: write } = globalThis as unknown as Record<string, unknown>;
    Object.assign(globalThis, { simulatedPhone: { facilities: { SafePlace: { read, write } } } });
  });
  await openHome(page);
  // The number is copied at some point after the start. Clearing the storage before that would
  // lose the card for good.
  await expect.poll(() => kept.get('customer/Card.CardNumber')).toContain('card:');
  await page.evaluate(() => localStorage.clear());
  await page.goto('/Zivrana/VirtualizationCardOffline');
  await expectCode(page, numberOf('Anna'));
});
