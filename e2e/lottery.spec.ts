import { expect } from '@playwright/test';
import { openHome } from './openHome.ts';
import { pressBackKey } from './pressBackKey.ts';
import { test } from './test.ts';

test('the lottery is read from the home screen, and the back key leads out again', async ({ page }) => {
  const heading = (name: string) => page.getByRole('heading', { name });
  await openHome(page);
  const banner = page.getByRole('button', { name: 'Zivranaloteria' });
  await banner.click();
  await page.getByRole('button', { name: 'Wyniki losowań' }).click();
  await expect(page.getByText('To tylko przykłady.')).toBeVisible();
  await pressBackKey(page);
  await page.getByRole('button', { name: 'Co ze zgłoszeniami?' }).click();
  await expect(page.getByText('Żadne zgłoszenie nie zostało wysłane')).toBeVisible();
  await page.getByRole('button', { name: 'Wróć do loterii' }).click();
  await expect(heading('Poznaj naszą loterię')).toBeVisible();
  await pressBackKey(page);
  await expect(banner).toBeVisible();
});
