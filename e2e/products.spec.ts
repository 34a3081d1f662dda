import { expect, type Page } from '@playwright/test';
import { codeOf } from '../backend/products/productCode.ts';
import { forSale } from '../backend/products/products.ts';
import { holdBeforeCamera } from './holdBeforeCamera.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

const strip = (page: Page, name: string) => page.getByRole('region', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const codeNamed = (name: string) => {
  const product = forSale.find((one) => one.name[0] === name);
  if (!product) throw new Error(`nobody sells ${name}`);
  return codeOf(product);
};

test('an offer opens from the phone, with or without a connection, and back leads to its place', async ({
  page,
  context,
}) => {
  await openHome(page);
  const cards = strip(page, 'Może Cię zainteresować').getByRole('listitem');
  const nameOf = async (at: number) => (await cards.nth(at).getByRole('heading').textContent()) ?? '';
  const [first, second] = [await nameOf(5), await nameOf(6)];
  await tap(page, first);
  await expect(heading(page, first)).toBeVisible();
  await expect(page.getByText(/(Dostępny|niedostępny) w Twoim sklepie/)).toBeVisible();
  await tap(page, 'Wstecz');
  await expect(cards.nth(5)).toBeInViewport();
  await context.setOffline(true);
  await tap(page, second);
  await expect(heading(page, second)).toBeVisible();
  await expect(page.getByText(/dostępn/i)).toBeHidden();
});

test('a list of offers can be searched, and leads to their pages', async ({ page }) => {
  await openHome(page);
  await strip(page, 'Może Cię zainteresować').getByRole('button', { name: 'wszystkie' }).click();
  const cards = page.getByRole('main').getByRole('listitem');
  await expect(cards).toHaveCount(50);
  await tap(page, 'Szukaj');
  await page.getByRole('searchbox').fill('ZOLTY');
  await expect(cards).not.toHaveCount(50);
  for (const card of await cards.all()) await expect(card).toContainText('żółty');
  // An emptied search goes away by itself.
  await page.getByRole('searchbox').fill('');
  await expect(heading(page, 'Może Cię zainteresować')).toBeVisible();
  await expect(cards).toHaveCount(50);
});

test('a scanned code shows the price, and leaves the way back open', async ({ page }) => {
  await holdBeforeCamera(page, codeNamed('Awokado Hass'));
  await openHome(page);
  await menuItem(page, 'Karta').click();
  await menuItem(page, 'Skaner').click();
  // The browser does not tell where it is.
  await tap(page, 'Skanuj bez lokalizacji');
  await expect(heading(page, 'Awokado Hass')).toBeVisible();
  await expect(page.getByText(/^Cena: \d+,\d\d zł$/)).toBeAttached();
  await expect(page.getByText(/\d szt\.$/).first()).toBeVisible();
  await tap(page, 'Wstecz');
  // The product still lies before the camera.
  await tap(page, 'Wpisz kod');
  const code = page.getByLabel('Cyfry pod kodem kreskowym');
  await code.fill('59077');
  await tap(page, 'Sprawdź cenę');
  await expect(page.getByText('Tak nie wygląda kod produktu')).toBeVisible();
  await code.fill('4006381333931');
  await tap(page, 'Sprawdź cenę');
  await expect(heading(page, 'Nie mamy tego produktu')).toBeVisible();
});

test('a game that was shaken by tapping gives an offer, and is over', async ({ page }) => {
  await openHome(page);
  const offers = strip(page, 'Okazje dla Ciebie');
  const games = offers.getByRole('button', { name: 'Jolterama' });
  await expect(games).toHaveCount(2);
  await games.first().click();
  const emblem = page.getByRole('button', { name: /Potrząsaj/ });
  for (let shake = 0; shake < 10; shake += 1) await emblem.click({ force: true });
  await expect(heading(page, 'Brawo!')).toBeVisible();
  const name = await page.getByRole('article').getByRole('heading').textContent();
  await tap(page, 'OK');
  await expect(games).toHaveCount(1);
  await expect(offers.getByRole('heading', { name: name ?? '' }).first()).toBeAttached();
});
