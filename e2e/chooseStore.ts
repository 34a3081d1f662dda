/*
 * Chooses a store as a customer would, by searching for it in Polish or English, and returns once
 * the app shows it as theirs.
 */
import { expect, type Page } from '@playwright/test';

/** Makes a town's store the customer's own. */
export async function chooseStore(page: Page, town: string): Promise<void> {
  await page.goto('/Zivrana/StoreMap');
  await page.getByRole('searchbox', { name: /Miasto lub ulica|Town or street/ }).fill(town);
  // Where a town has several stores, the one listed first is taken.
  await page.getByRole('listitem').getByRole('button', { name: town }).first().click();
  await page.getByRole('button', { name: /USTAW JAKO MÓJ SKLEP|SET AS MY STORE/ }).click();
  await expect(page.getByText(/^(Mój sklep|My store)$/)).toBeVisible();
}
