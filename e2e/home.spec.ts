import { expect } from '@playwright/test';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

test('the main menu leads to every section, and the back key to the one before', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Paragony').click();
  await expect(page.getByRole('heading', { name: 'Paragony' })).toBeVisible();
  await menuItem(page, 'Więcej').click();
  await expect(page.getByRole('heading', { name: 'Więcej' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Paragony' })).toBeHidden();
  await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  await expect(page.getByRole('heading', { name: 'Paragony' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Paragony' })).toBeVisible();
});

test('who logs out leaves no card behind', async ({ page }) => {
  await openHome(page);
  await expect(page.locator('#KXCard canvas')).toBeAttached();
  await menuItem(page, 'Więcej').click();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await page.goto('/Zivrana/Home2?ShowSectionNumber=3');
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await page.goto('/Zivrana/VirtualizationCardOffline');
  await expect(page.getByText('Nie ma tu jeszcze karty')).toBeVisible();
});
