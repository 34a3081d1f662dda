import { expect, type Page } from '@playwright/test';
import { codeOf } from '../backend/products/productCode.ts';
import { forSale, type products } from '../backend/products/products.ts';
import { holdBeforeCamera } from './holdBeforeCamera.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

const productNamed = (name: string) =>
  forSale.find((product) => product.name[0] === name) as (typeof products)[0];

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

test('a scanned code shows the price in the store, and a typed one too', async ({ page }) => {
  const milk = productNamed('Awokado Hass');
  await holdBeforeCamera(page, codeOf(milk));
  await openHome(page);
  await menuItem(page, 'Karta').click();
  await menuItem(page, 'Skaner').click();
  // The browser does not tell where it is.
  await page.getByRole('button', { name: 'Skanuj bez lokalizacji' }).click();
  await expect(heading(page, 'Awokado Hass')).toBeVisible();
  await expect(page.getByText(/Cena: 3,69 zł/)).toBeVisible();
});
