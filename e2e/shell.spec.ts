import { expect } from '@playwright/test';
import { technicalBreak } from '../backend/shell.ts';
import { switchCall } from '../backend/switches.ts';
import { DataActionGetCustomer } from '../src/shell/diagnostics/DataActionGetCustomer.ts';
import { menuItem } from './openHome.ts';
import { signInAs } from './signInAs.ts';
import { test } from './test.ts';

const tryAgain = { name: 'Spróbuj ponownie' };

test('a back end that fails is told, and another try leads back to where it failed', async ({ page }) => {
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { status: 500 });
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Nie możemy się połączyć' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Karta Zivmora' })).toBeVisible();
  switchCall(DataActionGetCustomer);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('without a connection another try stays and says so, until there is one', async ({ page, context }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Localstorage');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await context.setOffline(true);
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Brak połączenia z internetem' })).toBeVisible();
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByText('Nadal nie ma połączenia')).toBeVisible();
  await context.setOffline(false);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('a refusal is told, and leaves nobody with an empty page', async ({ page }) => {
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { refusal: 'Dziś nic z tego' });
  await page.goto('/Zivrana/Info');
  await expect(page.getByText('Dziś nic z tego')).toBeVisible();
  switchCall(DataActionGetCustomer);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('whoever is not signed in comes to the welcome section; who no longer is keeps the card', async ({
  page,
}) => {
  await page.goto('/Zivrana/Info');
  await expect(page).toHaveURL(/Home2/);
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { status: 401 });
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Zaloguj się ponownie' })).toBeVisible();
  await menuItem(page, 'Karta').click();
  await expect(page.locator('#KXCard canvas')).toBeVisible();
  await menuItem(page, 'Zamknij kartę').click();
  await page.getByRole('button', { name: 'Zaloguj się ponownie' }).click();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});

test('a technical break holds the shopper, and lets go when it is over', async ({ page }) => {
  technicalBreak.value.isOn = true;
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Przerwa techniczna' })).toBeVisible();
  await expect(page.getByText('Wrócimy około 6:00')).toBeVisible();
  technicalBreak.value.isOn = false;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page).toHaveURL(/Home2/);
});
