import { expect, type Locator } from '@playwright/test';
import { signInAs } from '../test/signInAs.ts';
import { test } from './test.ts';

const upright = { width: 390, height: 844 };
const turned = { width: 844, height: 390 };

const topOf = (one: Locator) => one.evaluate((element) => Math.round(element.getBoundingClientRect().top));

test('a turned phone shows the same offers as before, also on the way back from one', async ({ page }) => {
  await page.setViewportSize(upright);
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Vidi4ZozProductList');
  const offer = page.locator('.offer-list li').nth(20);
  const button = offer.getByRole('button').first();
  await offer.evaluate((item) => item.scrollIntoView());
  // Nobody turns the phone while the list still moves.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 500)));
  const top = await topOf(offer);
  await page.setViewportSize(turned);
  await expect.poll(() => topOf(offer)).toBe(top);

  await button.click();
  await expect(page.getByRole('heading', { name: 'Szczegóły' })).toBeVisible();
  await page.setViewportSize(upright);
  await page.goBack();
  await expect(button).toBeFocused();
  await expect(button).toBeInViewport();
});

// The first is a small window beside another app.
for (const [width, height] of [
  [360, 250],
  [800, 300],
  [568, 320],
] as const)
  test(`the card's code and number stand above the menu on ${width} by ${height} pixels`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height });
    await signInAs(page, 'Anna');
    await page.goto('/Zivrana/Home2?ShowSectionNumber=3');
    await expect(page.getByRole('img', { name: 'Kod do zeskanowania' })).toBeVisible();
    const card = page.locator('#KXCard');
    const number = await card.getByText(/^2990/).boundingBox();
    const close = card.getByRole('navigation').getByRole('button', { name: 'Zamknij' });
    expect(number && number.y + number.height).toBeLessThan(await topOf(close));
  });

test('on a turned phone, no button of the map or a story lies below the notch', async ({ page }) => {
  const notch = 59;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { left: notch, right: notch } });
  await page.setViewportSize(turned);
  await signInAs(page, 'Anna');
  /** How far the outermost button is from the display's edge. */
  const distance = (buttons: Locator) =>
    buttons.evaluateAll((all) => {
      const places = all.map((one) => one.getBoundingClientRect());
      return Math.min(...places.flatMap(({ left, right }) => [left, innerWidth - right]));
    });
  await page.goto('/Zivrana/StoreMap?InitialStoreId=50001');
  await expect(page.getByRole('button', { name: 'Lista' })).toBeVisible();
  expect(await distance(page.locator('.map-bar button'))).toBeGreaterThanOrEqual(notch);
  await page.goto('/Zivrana/Home2?ShowSectionNumber=1');
  await page.getByRole('button', { name: 'Nowy tydzień' }).click();
  const story = page.getByRole('region', { name: 'Nowy tydzień' });
  await expect(story.getByRole('button', { name: 'Zamknij' })).toBeVisible();
  expect(await distance(story.locator('.story-controls button'))).toBeGreaterThanOrEqual(notch);
});
