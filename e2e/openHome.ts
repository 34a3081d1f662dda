import type { Page } from '@playwright/test';
import { signInAs } from '../test/signInAs.ts';

/** Signs one of the example people in, and opens the home section. */
export async function openHome(page: Page, firstName = 'Anna'): Promise<void> {
  await signInAs(page, firstName);
  await page.goto('/');
  await page.getByRole('button', { name: /Zobacz swoje okazje|See your offers/ }).click();
}

/** An item of the main menu of the section on show. */
export const menuItem = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('button', { name, exact: true });
